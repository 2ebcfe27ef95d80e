import type { RateBadge } from '@/content/appConfig/types';

import { getBestRoomRate } from './bestRate';
import { getBestPointsRates, getPropertyPointsPrice, getPropertyTierValue, hasValidPointsRate } from './pointsRates';
import { findMatchingRateBadge, type RateBadgeMatchContext } from './rateBadges';

const badge = (rateType: RateBadge['rateType'], rateCodes: string[], enabled = true): RateBadge => ({
  rateType,
  rateCodes,
  labelKey: rateType,
  enabled,
});
const rateBadges = [
  badge('AAA', ['OLD'], false),
  badge('AAA', ['S3A', 'SZR']),
  badge('GROUP', ['SMA']),
  badge('CORPORATE', []),
];
const memberRatePlanCodes = ['SZR'];

test.each([
  ['S3A', undefined, undefined, 'AAA'],
  ['s3a', undefined, undefined, undefined],
  ['OLD', undefined, undefined, undefined],
  ['SZR', 'SZR', undefined, undefined],
  ['GATHRA26', ' gathra26 ', undefined, 'GROUP'],
  ['1000037915', undefined, '1000037915', 'CORPORATE'],
  ['GATHRA26', '', '', undefined],
  [undefined, undefined, undefined, undefined],
])('the badge of %p, with group code %p and corporate code %p, is %p', (code, group, corporate, expected) => {
  expect(findMatchingRateBadge(code, rateBadges, memberRatePlanCodes, group, corporate)?.rateType).toBe(expected);
});

const aaa: RateBadgeMatchContext = { rateBadges, memberRatePlanCodes };
const group: RateBadgeMatchContext = { ...aaa, activeGroupCode: 'GATHRA26' };

/** "S3A 120" or, for rates paid in points as well, "SRB7 80 29". */
const readRates = (text: string) =>
  text
    .split(', ')
    .filter(Boolean)
    .map((rate, id) => {
      const [ratePlanCode = '', amount, redemptionType] = rate.split(' ');
      return { id, ratePlanCode, averageAmountAfterTax: amount ? Number(amount) : undefined, redemptionType };
    });

test.each([
  ['the cheapest', 'A 120, B 95, C 99', false, undefined, 1],
  ['the first of equal ones', 'A 120, B 95, C 95', false, undefined, 1],
  ['money for money', 'A 120, B 80 29, C 0 30', false, undefined, 0],
  ['nothing in money', 'B 80 29, C 0 30', false, undefined, undefined],
  ['any priced one with points', 'A 120, B 80 29, C 0 30', true, undefined, 1],
  ['points alone when nothing has a price', 'C 0 30', true, undefined, 0],
  ['none without a price', 'A, B 0, C 150', false, undefined, 2],
  ['the first when all are at 0', 'A 0, B 0', false, undefined, 0],
  ['nothing of nothing', '', false, undefined, undefined],
  ['the special rate before a cheaper one', 'A 90, S3A 120, S3A 110', false, aaa, 2],
  ['the cheapest when the hotel has no special rate', 'A 120, B 95', false, aaa, 1],
  ['no rate for members as the special one', 'SZR 80, S3A 120', false, aaa, 1],
  ['a special rate without a price never', 'A 90, S3A 0', false, aaa, 0],
  ['the group rate', 'A 90, gathra26 130', false, group, 1],
])('the best rate: %s', (_, rates, withPoints, context, expected) => {
  expect(getBestRoomRate(readRates(rates), withPoints, context)?.id).toBe(expected);
});

const rate = (redemptionType: string | undefined, redemptionQuantity?: string | number, cash = 0) => ({
  redemptionType,
  redemptionQuantity,
  cash,
});

test.each([
  ['money alone', [rate(undefined)], false, undefined, undefined, undefined, 1000],
  ['points alone', [rate('30', '15000')], true, 15000, 15000, undefined, 15000],
  ['points and money', [rate('29', '3000', 200)], true, undefined, undefined, 200, 3000],
  ['both', [rate('29', '3000', 200), rate('30', 15000)], true, 15000, 15000, 200, 15000],
  ['a points rate without a quantity', [rate('30', '')], false, undefined, undefined, undefined, 1000],
  ['a quantity that is no number', [rate('30', 'many')], true, undefined, undefined, undefined, 1000],
  [
    'the fewest points with their own money',
    [rate('29', 6000, 100), rate('29', 3000, 200)],
    true,
    undefined,
    undefined,
    200,
    6000,
  ],
  ['the first of equal ones', [rate('29', 3000, 200), rate('29', 3000, 100)], true, undefined, undefined, 200, 3000],
  ['not the order of the texts', [rate('30', '9000'), rate('30', '15000')], true, 9000, 9000, undefined, 9000],
])('a hotel that takes %s', (_, rates, takesPoints, price, fewest, cash, tier) => {
  expect(hasValidPointsRate(rates)).toBe(takesPoints);
  expect(getPropertyPointsPrice(rates)).toBe(price);
  const { nivaro, tessaro } = getBestPointsRates(rates);
  expect([nivaro && Number(nivaro.redemptionQuantity), tessaro?.cash]).toEqual([fewest, cash]);
  expect(getPropertyTierValue({ allRoomRates: rates, tierPoints: '1000' })).toBe(tier);
});
