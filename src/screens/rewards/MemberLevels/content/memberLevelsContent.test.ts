/*
 * Checks the way from an editor's document to what the page shows: readMemberLevels picks out the
 * parts, fillMemberLevels completes them, and listPerksCards turns the levels into cards. The
 * documents are built with the mock server's own helpers, and the texts come from the bundled
 * translations, so no request is made. Small builders at the top wrap items in the containers that
 * the reader looks for.
 */
import { staticImages } from '@/components/ZANDImage/staticImages';
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import type { ScreenContainer, ScreenItem } from '@/content/types';
import { createTranslate } from '@/content/useLocale';

import { card, container, cta } from '../../../../../mock-server/content/parts';
import { TIER_PERKS_CONFIG } from '../../shared/tierPerks';
import { listPerksCards } from '../perks/listPerksCards';
import { fillMemberLevels, readMemberLevels } from './memberLevelsContent';

const t = createTranslate(bundledTranslations);

/**
 * Wraps the items in the one container that readMemberLevels searches, "aboutZRLevels"; outside it
 * they would not be found.
 */
const read = (...items: ScreenItem[]) =>
  readMemberLevels({
    data: { mobileScreenGenericContainerList: { items: [container('aboutZRLevels', '', items)] } },
  });
const readLevels = (...levels: ScreenItem[]) => read(container('levelsAccordion', '', levels)).tierPerksCards;

/**
 * The spaces around the title are there on purpose: a later test expects "Late Checkout" without
 * them.
 */
const perk = card('perk', ' Late Checkout ', { description: 'Sleep in' });
/**
 * What is in rest is spread last, so a test can take away a part that container has set, such as
 * the subtitle.
 */
const makeLevel = (title: string, items: ScreenItem[] = [perk], rest: Partial<ScreenContainer> = {}) => ({
  ...container('level', title, items, 'After 5 nights'),
  ...rest,
});

// "Platinum and Gold" is gold because gold comes earlier in the list of levels. A plain card
// titled "Gold" is no container and is passed over. The second "Blue" has no titled perk and so
// replaces the first with null. The last row does not throw, since a level without perks is
// dropped before its subtitle is needed.
test.each([
  [[makeLevel('GOLD level')], ['gold']],
  [[makeLevel('Platinum and Gold')], ['gold']],
  [[makeLevel('Silver'), card('gold', 'Gold')], []],
  [
    [makeLevel('Blue'), makeLevel('Diamond')],
    ['blue', 'diamond'],
  ],
  [[makeLevel('Blue'), makeLevel('Blue', [card('empty', ' ')])], []],
  [[makeLevel('Gold', [card('empty', '')], { subtitle: null })], []],
])('levels that editors write, %#', (levels, tiers) => {
  const found = Object.entries(readLevels(...levels)).filter(([, texts]) => texts);
  expect(found.map(([tier]) => tier)).toEqual(tiers);
});

// The last row needs the override: passing undefined as the list alone would bring in the default
// perk.
test.each([
  ['a level with perks but no subtitle', [makeLevel('Gold', [perk], { subtitle: null })]],
  ['a perk without a title', [makeLevel('Gold', [{ ...perk, title: null }])]],
  ['a level without a list', [makeLevel('Gold', undefined, { items: undefined })]],
])('%s makes the whole document count as none', (_, levels) => {
  expect(() => readLevels(...levels)).toThrow('lacks');
});

test('the later of two texts for a level counts', () => {
  // Both titles contain "gold", so they compete for the same level. The button on the first perk
  // has no address, which gives the same null as having no button.
  const { gold } = readLevels(makeLevel('Gold'), makeLevel('New Gold', [{ ...perk, primaryCta: cta('a', 'b') }, perk]));
  const texts = { iconName: null, title: 'Late Checkout', description: 'Sleep in', detailsUrl: null };
  expect(gold).toEqual({ title: 'New Gold', subtitle: 'After 5 nights', perks: [texts, texts] });
});

// Blank counts as left out: the header's title is two spaces and the second button's text is
// empty, and both get the app's wording. The concierge button is found under its other spelling.
test('what editors leave out is the app’s own', () => {
  const join = { primary: cta('join', 'Join Us'), secondary: cta('in', '') };
  const content = fillMemberLevels(
    t,
    read(
      card('header', '  ', { scene: 'lake-pier' }),
      card('claimPerksCard', '', join),
      cta('callConsergeCta', 'Call'),
    ),
  );
  expect(content).toMatchObject({
    headline: 'Stay More Nights, Unlock More Perks',
    subtext: t('memberLevels.subtext'),
    heroImage: '/content/dam/zandoro/scenes/lake-pier.svg',
    claimPerks: { headline: 'Claim your Perks for Free', primaryCtaLabel: 'Join Us', secondaryCtaLabel: 'Sign In' },
    statusMatch: {
      ctaUrl: 'https://help.zandoro.example/s/status-match?language=en_US',
      image: staticImages.statusMatch,
    },
    callConciergeLabel: 'Call',
  });
  expect(fillMemberLevels(t).callConciergeLabel).toBe('Call Concierge');
});

test('editors’ perks borrow icons and descriptions from the built-in ones in their place', () => {
  // Six perks are more than the built-in gold level has, and "unknown" is no icon, so the places
  // decide what is borrowed.
  const perks = Array.from({ length: 6 }, (_, place) => card('perk', `Perk ${place}`, { icon: 'unknown' }));
  perks[2] = card('perk', 'Perk 2', { icon: 'wifi', description: 'Fast', primary: cta('a', '', { url: '/wifi' }) });
  const cards = listPerksCards(t, TIER_PERKS_CONFIG, readLevels(makeLevel('Gold', perks)));
  // Only gold was edited. The other three cards keep their built-in titles, subtitles and perks.
  expect(cards.map(({ title, subtitle, testID, items }) => [title, subtitle, testID, items.length])).toEqual([
    ['Blue Perks', "When you join for free, you'll get:", 'perks-card-B', 5],
    ['Gold', 'After 5 nights', 'perks-card-G', 6],
    ['Platinum Perks', 'After 15 nights, get all the Gold perks plus:', 'perks-card-P', 3],
    ['Diamond Perks', 'After 40 nights, get all the Platinum perks plus:', 'perks-card-D', 3],
  ]);
  const items = cards[1]?.items ?? [];
  // Places 0, 1 and 3 take the icon of the built-in perk in the same place, and place 2 keeps its
  // own. Place 5 has no counterpart, so it gets the first built-in icon, "headset", and an empty
  // description.
  expect(items.map(({ icon }) => icon)).toEqual(['headset', 'bed', 'wifi', 'clockOutline', 'headset', 'headset']);
  expect(items[1]?.description).toMatch(/^Ask for the room you prefer/);
  expect(items[2]).toEqual({ icon: 'wifi', title: 'Perk 2', description: 'Fast', detailsUrl: '/wifi' });
  expect(items[5]?.description).toBe('');
});
