/*
 * Checks flags for country codes and the reading, validating and formatting of phone numbers. The
 * numbers go through the real `libphonenumber-js` data, so a row can change its result when that
 * library's number plans do.
 */
import { emojiForCountryCode } from './emojiForCountryCode';
import { PhoneUtils } from './PhoneUtils';

test.each([
  ['us', '🇺🇸'],
  ['DE', '🇩🇪'],
  ['', '🌐'],
  [undefined, '🌐'],
  ['USA', '🌐'],
])('the flag of %s is %s', (code, flag) => {
  expect(emojiForCountryCode(code)).toBe(flag);
});

// Canada and the US share the calling code 1, so that alone decides nothing. `isValidIn` sets the
// parsed number's country to the one asked for and then validates: 800 passes for CA, but 416
// fails for US.
test.each([
  ['(213) 555-0100', 'US', true],
  ['213 555 0100', 'us', true],
  ['800 253 0100', 'CA', true],
  ['020 7946 0958', 'GB', true],
  ['0131 496 0123', 'WY', true],
  ['020 7946 0958', 'US', false],
  ['416 555 0123', 'US', false],
  ['555 0100', 'US', false],
  ['(213) 555-0100', 'U', false],
  ['(213) 555-0100', undefined, false],
  ['(213) 555-0100', 'ZZ', false],
  ['none', 'US', false],
])('%s as a number of %s: %s', (number, country, isValid) => {
  expect(PhoneUtils.isValidPhoneNumberForCountry(number, country)).toBe(isValid);
});

// A missing or empty region falls back to US, so the British number fails there by its calling
// code, 44 against 1.
test.each([
  ['+44 20 7946 0958', 'GB', true],
  ['+44 20 7946 0958', undefined, false],
  ['213 555 0100', '', true],
  [' ', 'US', false],
])('%s, as written, for %s: %s', (number, region, isValid) => {
  expect(PhoneUtils.isPhoneValidForRegion(number, region)).toBe(isValid);
});

// The region only helps numbers without a plus sign: +44 is formatted the British way although US
// is given. Detection gets no region, so the bare ten digits have no country.
test.each([
  ['+12135550100', 'US', '(213) 555-0100', '+1 213 555 0100', 'US'],
  ['+442079460958', 'US', '020 7946 0958', '+44 20 7946 0958', 'GB'],
  ['2135550100', 'US', '(213) 555-0100', '+1 213 555 0100', undefined],
  ['front desk', 'US', 'front desk', 'front desk', undefined],
  ['7', 'US', '7', '7', undefined],
  ['', 'US', '', '', undefined],
])('%s, read in %s', (number, region, national, international, detected) => {
  expect([
    PhoneUtils.formatPhoneNumberWithCountryCode(number, region),
    PhoneUtils.formatPhoneNumberInternational(number, region),
    PhoneUtils.detectRegionCode(number),
  ]).toEqual([national, international, detected]);
});

test('a country code is taken off only with its plus sign', () => {
  // Only "+49" is cut, so the blank after it stays.
  expect(PhoneUtils.replaceCountryCode('+49 30 12345', 'DE')).toBe(' 30 12345');
  expect(PhoneUtils.replaceCountryCode('030 12345', 'DE')).toBe('030 12345');
  expect(PhoneUtils.replaceCountryCode(undefined, 'DE')).toBe('');
  // Blank input returns before parsing; other unreadable text throws, unlike in the formatters,
  // which give it back.
  expect(() => PhoneUtils.replaceCountryCode('front desk', 'DE')).toThrow('NOT_A_NUMBER');
});
