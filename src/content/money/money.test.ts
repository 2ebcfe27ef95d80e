/*
 * Pins how amounts and points turn into text, and how written amounts turn back into numbers. Each
 * table sends its rows through a formatter and compares the whole string, so a changed sign, blank
 * or decimal fails. The rounding table puts the same amounts through three formatters, which have
 * to agree to the cent. Nothing is mocked, so the expected strings also depend on the engine's
 * `Intl` data.
 */
import { formatAmountToFixed, formatBookingCurrency } from './formatBookingCurrency';
import { type CurrencyFormat, formatCurrency, getCurrencySymbol } from './formatCurrency';
import { formatPointsString } from './formatPointsString';
import { formatZandoroPoints } from './formatZandoroPoints';
import { normalizeCurrencyValue } from './normalizeCurrencyValue';
import { handleCurrencyZeroCentsFormatting, separateCents } from './separateCents';

/** Languages part figures with blanks that look alike and never break. */
const withPlainBlanks = (text: string) => text.replace(/\s/g, ' ');

// A minimum above the maximum gives way: 5 with 3 and 1 decimals prints "$5.0", where
// `Intl.NumberFormat` itself throws a RangeError for such a pair.
test.each<[CurrencyFormat, string]>([
  [{ amount: 1234.5 }, '$1,234.50'],
  [{}, '$0.00'],
  [{ amount: -5.25 }, '-$5.25'],
  [{ amount: 0.3 - 0.1 - 0.2 }, '$0.00'],
  [{ amount: 99, minimumFractionDigits: 0 }, '$99'],
  [{ amount: 5, minimumFractionDigits: 3, maximumFractionDigits: 1 }, '$5.0'],
  [{ amount: 12.3456, showSymbol: false }, '12.346'],
  [{ amount: 1234.5, locale: 'es-xl' }, 'USD 1,234.50'],
  [{ amount: 1234.5, locale: 'de-de', currencyCode: 'EUR' }, '1.234,50 €'],
  [{ amount: 1234.5, locale: 'tr-tr', currencyCode: 'TRY' }, '₺1.234,50'],
  [{ amount: 1234.5, locale: 'en-ca', currencyCode: 'CAD' }, '$1,234.50'],
  [{ amount: 1234.5, locale: 'fr-ca', currencyCode: 'CAD' }, '1 234,50 $'],
  [{ amount: 1234.5, locale: 'fr-ca', currencyCode: 'EUR' }, '1 234,50 €'],
  [{ amount: 1234.5, locale: 'zh-cn', currencyCode: 'CNY' }, '¥1,234.50'],
  [{ amount: 5000, currencyCode: 'JPY', minimumFractionDigits: 0 }, '¥5,000'],
  // A service that leaves out the currency: never dollars, never a crash.
  [{ amount: 80, currencyCode: '' }, '80.00'],
  [{ amount: 80, locale: 'en_US' }, '$80.00'],
])('%j is shown as %s', (format, expected) => {
  expect(withPlainBlanks(formatCurrency(format))).toBe(expected);
});

// What an amount is worth in binary decides, not how it is written: 1.005 lies a little below the half.
test.each([
  [1.005, '1.00'],
  [8.345, '8.35'],
  [0.125, '0.13'],
  [-0.125, '-0.13'],
  [2.675, '2.67'],
  [10.235, '10.23'],
  [1234567.895, '1,234,567.90'],
  [0.004, '0.00'],
  // What is left of a sum that should be nothing.
  [0.3 - 0.1 - 0.2, '0.00'],
])('%d rounds to %s', (amount, expected) => {
  // In `toExactFixed`, 1.005 * 8 is not whole, so `toFixed` rounds it down. 0.125 * 8 is 1, so it
  // is scaled: 12.5 becomes 13, then 0.13. The sign is set aside first, because
  // `Math.round(-12.5)` is -12.
  expect(formatCurrency({ amount, showSymbol: false, maximumFractionDigits: 2 })).toBe(expected);
  expect(formatBookingCurrency(amount, 'EUR')).toBe(`${expected} EUR`);
  // No grouping here, and the row in the millions has two commas to drop.
  expect(formatAmountToFixed(amount)).toBe(expected.replaceAll(',', ''));
});

// Zero itself is falsy and gives dashes, but 0.004 passes that check and gives "0" and "00".
// -0.004 first becomes "-0.00", which equals 0 and so loses its sign.
test.each([
  [1234.5, '1234', '50', '1,234'],
  ['1234.5', '1234', '50', '1,234'],
  [-5.25, '-5', '25', '-5'],
  [1.005, '1', '00', '1'],
  [0.004, '0', '00', '0'],
  [-0.004, '0', '00', '0'],
  [0, '-', '-', '-'],
  [undefined, '-', '-', '-'],
  ['n/a', '-', '-', '-'],
])('%s is split into %s and %s', (value, total, cents, totalDecimalFormatting) => {
  expect(separateCents(value)).toEqual({ total, cents, totalDecimalFormatting });
});

test('missing prices show zeros instead of dashes', () => {
  expect(handleCurrencyZeroCentsFormatting('-', true)).toBe('00');
  expect(handleCurrencyZeroCentsFormatting('--')).toBe('0');
  expect(handleCurrencyZeroCentsFormatting(0)).toBe('00');
  expect(handleCurrencyZeroCentsFormatting('50', true)).toBe('50');
});

// A lone comma is read as the decimal sign, so "1,234" is 1.234. In "1,234,567" only the first
// comma turns into a point; "1.234,567" is no number and ends as 0.
test.each([
  ['$1,234.56', 1234.56],
  ['1.234,56 €', 1234.56],
  ['12,5', 12.5],
  ['1,234', 1.234],
  ['1,234,567', 0],
  ['-$5', -5],
  ['', 0],
  ['free', 0],
  [null, 0],
  [Number.NaN, 0],
  [7, 7],
])('%j is read as %d', (text, expected) => {
  expect(normalizeCurrencyValue(text)).toBe(expected);
});

test.each([
  ['USD', 'fr-ca', '$'],
  [undefined, 'de-de', '$'],
  ['EUR', 'en-us', '€'],
  ['CAD', 'en-us', 'CA$'],
])('the symbol of %s in %s is %s', (currencyCode, locale, expected) => {
  expect(getCurrencySymbol({ currencyCode, locale })).toBe(expected);
});

test('booking totals name their currency', () => {
  expect(formatBookingCurrency(1234.5, 'USD')).toBe('$1,234.50 USD');
  expect(formatBookingCurrency(0, 'USD')).toBe('$0.00 USD');
  // Without a currency the total is left empty, while an amount of 0 still prints.
  expect(formatBookingCurrency(10)).toBe('');
});

test('points are grouped as the language does', () => {
  expect(['en-us', 'de-de', 'fr-ca'].map((locale) => withPlainBlanks(formatPointsString(locale, '12500')))).toEqual([
    '12,500',
    '12.500',
    '12 500',
  ]);
  // Zero decimals: 1234.5 * 2 is whole, so the half is rounded up to 1235 before grouping.
  expect(formatZandoroPoints(1234.5)).toBe('1,235');
});
