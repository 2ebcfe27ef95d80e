/*
 * Checks readHotelAlert with a table of raw notices and the alert expected from each: empty input,
 * a blank title, markup, and links that can or can't be opened.
 */
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { readHotelAlert } from './readHotelAlert';

// The row with the path /deals expects an address on the production site, so the environment has
// to be set before the rows run.
beforeAll(() => void store.dispatch(setEnvironment('prod')));

const link = (text: string, href: string) => ({ title: 'Pool', learnMoreLink: { text, href } });

test.each([
  [[], undefined],
  [null, undefined],
  [[{ title: ' ' }, { title: ' <b>Pool</b> ', description: '<p>Closed</p>' }], { title: 'Pool', message: 'Closed' }],
  [
    [link('More', '/deals')],
    { title: 'Pool', message: '', link: { text: 'More', url: 'https://www.zandoro.example/deals' } },
  ],
  [
    [link('More', 'http://a.example/')],
    { title: 'Pool', message: '', link: { text: 'More', url: 'https://a.example/' } },
  ],
  [[link('More', 'javascript:alert(1)')], { title: 'Pool', message: '' }],
  [[link('', '/deals')], { title: 'Pool', message: '' }],
])('the notices %j are shown as %j', (notifications, alert) => {
  expect(readHotelAlert(notifications)).toEqual(alert);
});
