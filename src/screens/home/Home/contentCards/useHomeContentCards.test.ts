import { toSlides } from './useHomeContentCards';

const first = expect.stringContaining('mountain') as string;
const second = expect.stringContaining('city') as string;

test('a card without words leaves its place and picture free', () => {
  const both = [{ title: '<p> </p>' }, { title: '<b>Rent &amp; drive</b> ', buttonurl: '', linkurl: '/cars' }];
  expect(toSlides(both)).toMatchObject([
    { title: 'Rent & drive', position: '1', asset: { _dmS7Url: second }, linkUrl: '/cars' },
  ]);
  expect(toSlides([{ title: 'Dine', buttonurl: '/food', linkurl: '/other' }])).toMatchObject([
    { title: 'Dine', altText: 'Dine', position: '0', asset: { _dmS7Url: first }, linkUrl: '/food' },
  ]);
});
