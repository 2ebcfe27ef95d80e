import {
  mergeContentCardFragment,
  mergeMemberCardContentFragment,
  mergeMemberPerkContentFragment,
} from './mergeContentFragments';

const text = { html: ' <p>Only <b>one</b> night &amp; a half</p> ' };
const plain = 'Only one night & a half';

test.each([
  [{ text, icon: ' bed ', ctaurl: '/a' }, { memberMessage: 'x' }, [plain, 'bed', '/a']],
  [
    { text: { html: '<p> </p>' } },
    { memberMessage: ' Hello ', memberMessageIcon: 'gift', ctaUrl: '/b' },
    ['Hello', 'gift', '/b'],
  ],
  [{ text, buttonurl: '/c' }, null, [plain, 'information', '/c']],
])('a member card says what its text says, else its offer', (fragment, offer, expected) => {
  const card = mergeMemberCardContentFragment(fragment, offer);
  expect([card?.memberMessage, card?.memberMessageIcon, card?.ctaUrl]).toEqual(expected);
});

test.each([
  [
    { title: 'Late checkout', text, icon: 'bedOutline', linktext: 'See how', linkurl: '/c' },
    { title: 'x', eyebrow: 'y' },
    { name: 'Late checkout', description: plain, icon: 'bedOutline', detailsUrl: '/c' },
  ],
  [
    { icon: 'toString' },
    { text: '', title: 'Breakfast', eyebrow: ' For you ', linkUrl: '/b' },
    { name: 'Breakfast', description: 'For you', icon: 'gift', detailsUrl: '/b' },
  ],
  [{ title: 'Wine', linktext: '/w' }, null, { name: 'Wine', description: '', icon: 'gift', detailsUrl: '/w' }],
  [{ title: 'Tea', linktext: 'See how' }, null, { name: 'Tea', description: '', icon: 'gift', detailsUrl: null }],
])('a perk has a name and an icon that can be drawn', (fragment, offer, expected) => {
  expect(mergeMemberPerkContentFragment(fragment, offer, 'gift')).toEqual(expected);
});

test('what has nothing to say is nothing', () => {
  expect(mergeMemberCardContentFragment({ icon: 'bed' }, { title: 'x' })).toBeNull();
  expect(mergeMemberPerkContentFragment({ text }, { eyebrow: 'x' }, 'gift')).toBeNull();
  expect(mergeContentCardFragment({ title: ' ', text })).toBeNull();
  expect(mergeContentCardFragment({ title: 'Cars', text, buttontext: 'Go', buttonurl: 7 })).toEqual({
    title: 'Cars',
    description: plain,
    ctaLabel: 'Go',
    ctaLink: null,
    tapThroughLink: null,
  });
});
