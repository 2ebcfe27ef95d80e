/*
 * Checks the strings that `describeActivity` makes from a raw transaction, with the bundled
 * English texts. The language passed in changes only how dates and numbers are written, which is
 * why the German case still reads "N/A".
 */
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';
import type { ActivityTransaction } from '@/services/member/types';

import { describeActivity } from './describeActivity';

const t = createTranslate(bundledTranslations);
/**
 * Every entry is dated 5 March 2024, the day to expect wherever a stay brings none.
 */
const describeEntry = (transaction: ActivityTransaction, { points = 0, language = 'en-us' } = {}) =>
  describeActivity({ title: '', subtitle: '', date: '2024-03-05', points, transaction }, language, t);

test('a stay tells its dates, its price and what each part of it earned', () => {
  const stay = {
    checkInDate: '2024-03-01T00:00:00Z',
    checkOutDate: '2024-03-03',
    eligibleNights: 2,
    totalRevenueAmount: 245.5,
    isoCurrencyCode: 'USD',
  };
  // One posting for each case: a stay named by its type, a name with markup and a leading space,
  // nights that are left out, a posting that only spends, and one with nothing in it.
  const transactions = [
    { typeDescription: 'STAY', earn: { amount: 2455 } },
    { description: ' <b>Weekend</b> Bonus', earn: { currencyTypeCode: 'POINTS', amount: 1000 } },
    { description: 'Nights', earn: { currencyTypeCode: 'NIGHTS', amount: 2 } },
    { typeDescription: 'Award', spend: { spendAmount: 500 } },
    {},
  ];
  expect(describeEntry({ stay: [stay], transactions }, { points: 3455 })).toEqual({
    date: 'March 05, 2024',
    arrival: '03/01/24',
    departure: '03/03/24',
    roomRate: '$245.50 USD',
    nights: '2',
    breakdown: [
      { label: 'Room Rate', value: '2,455 points' },
      { label: 'Weekend Bonus', value: '1,000 points' },
      { label: 'Award', value: '0 points' },
      { label: 'Points Earned', value: '0 points' },
    ],
    total: '3,455',
  });
});

// Day and month change places with the language: 05/03/24 is the fifth of March here.
test('an entry without a stay tells its own day', () => {
  expect(describeEntry({}, { points: -15_000, language: 'de-de' })).toEqual({
    date: '05 März 2024',
    arrival: '05/03/24',
    departure: '05/03/24',
    roomRate: 'N/A',
    nights: '0',
    breakdown: [],
    total: '-15.000',
  });
});

// The dollar sign goes by the currency code, and a missing code counts as USD.
test.each([
  [1234, 'CAD', '$1234.00 CAD'],
  [99.9, undefined, '$99.90 USD'],
  [80, 'EUR', '80.00 EUR'],
  [0, 'EUR', 'N/A'],
])('a price of %d %s reads %s', (totalRevenueAmount, isoCurrencyCode, text) => {
  expect(describeEntry({ stay: [{ totalRevenueAmount, isoCurrencyCode }] }).roomRate).toBe(text);
});
