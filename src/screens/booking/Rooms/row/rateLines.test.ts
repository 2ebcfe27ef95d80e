/*
 * Checks which rates a room lists, the keys of its lines and the words for cardholders. Rates are
 * written as short strings, read into objects and written back as plan codes, so that each case
 * fits on one row.
 */
import type { CardOfferMappingsContent } from '@/content/types';
import type { RateWithPlan } from '@/store/types/selection';

import { getRateKey, getRateLines } from './rateLines';
import { resolveCardholderEyebrow } from './resolveCardholderEyebrow';

/** "A B29": plans, with how they are paid when not in money. */
const readRates = (text: string) =>
  text.split(' ').map((rate) => {
    // The lookahead splits before two digits without consuming them: "B29" gives "B" and "29",
    // while "A" leaves redemptionType undefined.
    const [ratePlanCode = '', redemptionType] = rate.split(/(?=\d\d)/);
    return { ratePlanCode, redemptionType } as RateWithPlan;
  });
const write = (rates: readonly RateWithPlan[]) => rates.map(({ ratePlanCode }) => ratePlanCode).join(' ');

// In "points", A is dropped as money, D is a card, and E and F share one line. That makes two
// lines, so nothing can expand. In "many rates in points" D, E and the group make three, so E
// waits until the list is opened.
test.each([
  ['money', 'A B C D30', false, 'A B', '', 'A B C', true],
  ['money, in two lines', 'A B D30 E29', false, 'A B', '', 'A B', false],
  ['points', 'A D30 E29 F29', true, 'D', 'E F', 'D', false],
  ['many rates in points', 'D30 E30 G29', true, 'D', 'G', 'D E', true],
  ['points and money alone', 'A E29 F29 G29', true, '', 'E F G', '', false],
])('%s', (_, text, withPoints, few, group, all, canExpand) => {
  const rates = readRates(text);
  const [closed, open] = [getRateLines(rates, withPoints, false), getRateLines(rates, withPoints, true)];
  expect([write(closed.cards), write(closed.group), closed.canExpand]).toEqual([few, group, canExpand]);
  expect([write(open.cards), write(open.group)]).toEqual([all, group]);
});

test('the same plan twice has two keys', () => {
  const rates = readRates('A B A');
  expect(rates.map((_, index) => getRateKey(rates, index))).toEqual(['A', 'B', 'A-2']);
});

/**
 * The stray space and the lower case are deliberate: the code must still match "ZRC ".
 */
const card = { cardCpcCode: ' zrc', eyebrowLeft: 'Your card', eyebrowRight: 'saves' };
const award = { redemptionEyebrowLeft: 'Cardholder', redemptionEyebrowRight: '{{discount}}% off' };
/**
 * The first, empty group stands for one without items, which must not break the search.
 */
const content = (...items: object[]) =>
  ({ data: { creditCardOfferMappings: { items: [{}, { items }] } } }) as CardOfferMappingsContent;

// In the first row X has no offer, so the next card decides. In the fourth, a percentage without
// words gives nothing and does not fall back to the card's ordinary words.
test.each([
  ['a rate for cardholders', content(card), ['X', 'ZRC '], { ratePlanCode: 'SZR1CC' }, 'Your card saves'],
  ['any other rate', content(card), ['ZRC'], { ratePlanCode: 'RROD' }, undefined],
  ['fewer points', content({ ...card, ...award }), ['ZRC'], { redemptionPercentage: 15 }, 'Cardholder 15% off'],
  ['fewer points without words', content(card), ['ZRC'], { redemptionPercentage: 15 }, undefined],
  ['another card', content(card), ['X'], { ratePlanCode: 'SZR1CC' }, undefined],
  ['no offers yet', undefined, ['ZRC'], { ratePlanCode: 'SZR1CC' }, undefined],
])("cardholders' words: %s", (_, offers, cards, rate, expected) => {
  // Rows that name no plan use SZR1CC, as the row's own fields are spread last.
  const eyebrow = resolveCardholderEyebrow(offers, cards, { ratePlanCode: 'SZR1CC', ...rate });
  expect(eyebrow ? `${eyebrow.eyebrowLeft} ${eyebrow.eyebrowRight}` : undefined).toBe(expected);
});
