import { formatTyped, readInternational } from './formatTyped';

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
  ['letters and signs are no digits', '', 'ab (2)', '2'],
  ['wide digits, as Japanese pages have them', '', '（２１３）５５５', '(213) 555'],
  ['only signs', '2', '(', ''],
  ['a plus sign that begins a number', '', '+', '+'],
  ['a number with its country’s code', '+49 17', '+49 171', '+49 171'],
  ['a blank deleted within it', '+49 171', '+49171', '+41 71'],
  ['its plus sign deleted', '+49 171', '49 171', '(491) 71'],
])('%s', (_case, before, after, expected) => {
  expect(formatTyped(before, after, 'US')).toBe(expected);
});

test.each([
  ['+49 171 2345678', 'DE', '0171 2345678'],
  ['+49 (0)171 2345678', 'DE', '0171 2345678'],
  ['0049 171 2345678', 'DE', '0171 2345678'],
  ['\u202A+39 347 123 4567\u202C', 'IT', '347 123 4567'],
  ['+52 1 55 1234 5678', 'MX', '55 1234 5678'],
  ['+1 787-555-0123', 'PR', '(787) 555-0123'],
  ['+49 171 23', undefined, undefined],
  ['49 171 2345678', undefined, undefined],
  ['+800 1234 5678', undefined, undefined],
  ['00', undefined, undefined],
])('%s is one of %s: %s', (text, region, national) => {
  expect(readInternational(text)).toEqual(region && { region, national });
});
