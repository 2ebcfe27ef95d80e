import { formatTyped } from './formatTyped';

/** The national number of ten countries, as it stands when it has been typed. */
test.each([
  ['US', '2135550100', '(213) 555-0100'],
  ['CA', '4165550123', '(416) 555-0123'],
  ['GB', '02079460958', '020 7946 0958'],
  ['DE', '03012345678', '030 12345678'],
  ['FR', '0612345678', '06 12 34 56 78'],
  ['BR', '11912345678', '(11) 91234-5678'],
  ['MX', '5512345678', '55 1234 5678'],
  ['JP', '0312345678', '03-1234-5678'],
  ['IN', '9876543210', '98765 43210'],
  ['WY', '01312345678', '0131 234 5678'],
])('%s: typed digit by digit, then deleted to nothing with as many strokes', (country, digits, formatted) => {
  let text = '';
  for (const digit of digits) text = formatTyped(text, text + digit, country);
  expect(text).toBe(formatted);
  for (let count = digits.length; count > 0; count--) text = formatTyped(text, text.slice(0, -1), country);
  expect(text).toBe('');
});

test.each([
  ['a bracket deleted within the number takes the digit before it', '(213) 555', '(213 555', '(215) 55'],
  ['a digit deleted within the number', '(213) 555', '(213) 55', '(213) 55'],
  ['the same number pasted without its signs', '(213) 555-0100', '2135550100', '(213) 555-0100'],
  ['letters and signs are no digits', '', '+ab (2)', '2'],
  ['only signs', '2', '+', ''],
])('%s', (_case, before, after, expected) => {
  expect(formatTyped(before, after, 'US')).toBe(expected);
});
