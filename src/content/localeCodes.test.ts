/*
 * Pins down how locale codes are compared, matched to an offered list and turned into codes for
 * formatting.
 */
import { getLocaleRoot, localesMatch, matchAemLocale, toFormatterLocale, toIntlLocale } from './localeCodes';

// An exact match wins, then the bare language, then the first relative. The result is trimmed but
// keeps its case, and fr_CA is no relative of fr-FR because their separators differ.
test.each([
  ['es-MX', ['en-us', 'es-xl'], 'es-xl'],
  ['en-GB', ['en-us', 'en-ca'], 'en-us'],
  ['en-GB', ['en-ca', ' en ', 'en-us'], 'en'],
  ['fr-ca', ['en-us', ' FR-CA '], 'FR-CA'],
  ['fr-FR', ['fr_CA'], undefined],
  ['de-DE', ['en-us'], undefined],
  ['', ['en-us'], undefined],
])('%s among %j is %s', (code, locales, expected) => {
  expect(matchAemLocale(code, locales)).toBe(expected);
});

test.each([
  ['EN-US ', 'en-us', true],
  ['en', 'en-us', true],
  ['en-us', 'en-gb', true],
  ['en_US', 'en-us', false],
  ['de-de', 'en-us', false],
])('%s and %s match: %s', (a, b, expected) => {
  expect(localesMatch(a, b)).toBe(expected);
});

test('codes are turned into what the platform formats by', () => {
  expect([toIntlLocale(' ES-XL '), toIntlLocale('fr-CA '), getLocaleRoot('zh_CN')]).toEqual(['es-419', 'fr-CA', 'zh']);
  expect(['en_US', 'es-xl', 'not a locale', ''].map(toFormatterLocale)).toEqual(['en-US', 'es-419', 'en-US', 'en-US']);
});
