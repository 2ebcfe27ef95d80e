/*
 * Checks which badges a hotel shows as words and which as pictures, and in what order. Hand-made
 * badges are matched against the hotel's amenity codes.
 */
import type { Badge } from '@/content/fetchers/properties';

import { deriveHeadlineBadges, deriveImageBadges } from './deriveBadges';

/**
 * The title is the id with "!" added, so results show which badge was taken.
 */
const makeBadge = (badgeId: string, type: Badge['type'] = 'image-badge', image: string | null = `/${badgeId}.png`) =>
  ({ badgeId, type, image, title: `${badgeId}!` }) as Badge;

test('headlines: the hotel’s own by priority, then those of the list that it has', () => {
  const own = [{ title: 'One', priority: 1 }, { title: 'None' }, { title: 'Three', priority: 3 }];
  const listed = [makeBadge('GATHRA', 'headline-badge'), makeBadge('ZDGREN'), makeBadge('BESTOF', 'headline-badge')];
  // 'None' has no priority and counts as 0, behind 3 and 1. ZDGREN is among the codes but is a
  // picture, and BESTOF isn't among them.
  expect(deriveHeadlineBadges(own, listed, ['ZDGREN', 'GATHRA'])).toEqual(['Three', 'One', 'None', 'GATHRA!']);
  // Entries without a badgeId are matched by their code; the empty one is passed over.
  expect(deriveHeadlineBadges([], [{ code: 'NEW', displayText: 'Newly Built' }, {}], ['NEW'])).toEqual(['Newly Built']);
});

test.each([
  ['by another name', ['ZDGREN'], [makeBadge('ZDGRN1')], ['ZDGRN1!']],
  ['by the name of the list', ['ZDGREN'], [makeBadge('ZDGREEN')], ['ZDGREEN!']],
  ['once, however often its code comes', ['GATHRA', 'GATHRA'], [makeBadge('GATHRA')], ['GATHRA!']],
  ['the first that has a picture', ['A'], [makeBadge('A', 'image-badge', ''), makeBadge('A')], ['A!']],
  ['not when it is a headline', ['GATHRA'], [makeBadge('GATHRA', 'headline-badge')], []],
  ['in the order of the codes', ['B', 'A'], [makeBadge('A'), makeBadge('B')], ['B!', 'A!']],
  ['nothing without a list', ['A'], undefined, []],
])('pictures: %s', (_, codes, badges, titles) => {
  expect(deriveImageBadges(badges, codes, 'https://a.example').map(({ title }) => title)).toEqual(titles);
});

test('pictures get whole addresses; the green programme has one of its own', () => {
  // The code ZDGREN reaches 'zandoro-green' through its aliases. Its address comes from the
  // settings, not from the image made here.
  const badges = deriveImageBadges([makeBadge('A'), makeBadge('zandoro-green')], ['A', 'ZDGREN'], 'https://a.example');
  expect(badges[0]?.url).toBe('https://a.example/A.png');
  expect(badges[1]?.url).toMatch(/^https:\/\/a\.example\/adobe\/dynamicmedia\/deliver\//);
});
