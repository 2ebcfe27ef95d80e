/*
 * Checks how the editors' list becomes cards: the position gives the key, the flags let partners
 * in, and the bundled words fill gaps. Each row holds the content, the flags to switch on and the
 * expected "key: title" pairs.
 */
import type { EnhanceYourStayContent } from '@/content/types';
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';

import { transformEnhanceYourStay } from './enhanceYourStayCards';

const t = createTranslate(bundledTranslations);
/**
 * Spread under each row's flags, so a row names only what it switches on.
 */
const off = {
  enhanceYourStayApplebees: false,
  enhanceYourStayDiningPartners: false,
  enhanceYourStayTravelPartners: false,
};
/**
 * A null title leaves a null entry in its place, so the cards after it keep their positions.
 */
const makeContent = (...titles: (string | null)[]) =>
  ({ cards: titles.map((title) => title && { title, description: 'x' }) }) as unknown as EnhanceYourStayContent;
/**
 * One more than there are slots, so the seventh must not turn up.
 */
const all = makeContent('1', '2', '3', '4', '5', '6', '7');

test.each<[string, EnhanceYourStayContent, object, string[]]>([
  ['the hotel’s own cards without partners', all, {}, ['hotel-dining: 5', 'explore-amenities: 6']],
  [
    'only places that have a card',
    makeContent('1', '2', '3', '4'),
    { enhanceYourStayTravelPartners: true },
    ['car-rentals: 3', 'tours-activities: 4'],
  ],
  [
    'each in its own place, though another one is missing',
    makeContent(null, '<b> </b>', '3'),
    { enhanceYourStayApplebees: true, enhanceYourStayDiningPartners: true },
    ['grubhub: Order With Grubhub'],
  ],
  ['nothing of an answer in another form', {} as EnhanceYourStayContent, {}, []],
])('guests are offered %s', (_what, content, flags, expected) => {
  const cards = transformEnhanceYourStay(content, { ...off, ...flags }, t);
  expect(cards.map(({ key, title }) => `${key}: ${title}`)).toEqual(expected);
});
