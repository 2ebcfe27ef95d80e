/*
 * Checks how a member's code and level name lead to a level, its colour and its card, and which
 * levels a page lists. Texts are looked up in the bundled translations, so a perk without its text
 * fails here.
 */
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { t } from '@/content/strings/translate';

import { getTierCardImage, getTierColor, getTierKey } from './memberTier';
import { listShownTiers, TIER_PERKS_CONFIG, TITANIUM_PERKS_CONFIG } from './tierPerks';

const translate = (key: string) => t(key, bundledTranslations);

// A known code wins over the name, and an unknown one leaves the choice to the name. Codes are
// single letters, so "GOLD" as a code matches nothing. Without a level, colour and card are those
// of blue.
test.each([
  ['g', undefined, 'gold', '#a06519'],
  [undefined, 'GOLD', 'gold', '#a06519'],
  ['B', 'gold', 'blue', '#005ead'],
  ['X', 'Platinum', 'platinum', '#555555'],
  ['T', null, 'titanium', '#333333'],
  ['X', undefined, null, '#005ead'],
  ['', '', null, '#005ead'],
  ['GOLD', 'constructor', null, '#005ead'],
])('code %j and name %j are the level %s', (code, name, tier, color) => {
  expect(getTierKey(code, name)).toBe(tier);
  expect(getTierColor(code, name)).toBe(color);
  expect(getTierCardImage(code, name)).toBe(getTierCardImage(tier?.charAt(0) ?? 'B'));
});

test('every level has its texts and perks', () => {
  const tiers = [...TIER_PERKS_CONFIG, TITANIUM_PERKS_CONFIG];
  const summary = tiers.map(({ tierCode, titleKey, exploreCarouselSubtitleKey, perks }) => [
    tierCode,
    translate(titleKey),
    translate(exploreCarouselSubtitleKey),
    perks.length,
  ]);
  expect(summary).toEqual([
    ['B', 'Blue Perks', "When you join for free, you'll get:", 5],
    ['G', 'Gold Perks', 'After 5 Nights you also get:', 4],
    ['P', 'Platinum Perks', 'After 15 Nights you also get:', 3],
    ['D', 'Diamond Perks', 'After 40 Nights you also get:', 3],
    ['T', 'Titanium Perks', 'You get all the Diamond perks plus:', 2],
  ]);
  // Collects every dotted key from the configuration: four for each of 5 levels and three for each
  // of 17 perks, 71 in all.
  const keys = JSON.stringify(tiers).match(/\w+(?:\.\w+)+/g) ?? [];
  expect(keys).toHaveLength(5 * 4 + 17 * 3);
  expect(keys.filter((key) => translate(key) === key)).toEqual([]);
});

// Titanium is listed only for signed-in titanium members, and here too code "D" outweighs the
// name.
test.each([
  [true, 'T', undefined, 'BGPDT'],
  [true, undefined, 'titanium', 'BGPDT'],
  [true, 'D', 'titanium', 'BGPD'],
  [false, 'T', 'titanium', 'BGPD'],
])('signed in: %s, code %s, name %s: the levels %s', (isAuthenticated, tierCode, tierLevel, codes) => {
  const tiers = listShownTiers({ isAuthenticated, tierCode, tierLevel });
  expect(tiers.map((tier) => tier.tierCode).join('')).toBe(codes);
});
