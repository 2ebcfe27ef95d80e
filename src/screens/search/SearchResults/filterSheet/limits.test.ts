import { cleanEntry, limitMax, limitMin, readEntry } from './limits';

const limits = { lowest: 89, highest: 302, min: 120, max: 250 };

test.each([
  ['50', 89],
  ['260', 249],
  ['100.5', 100.5],
  ['', 89],
])('"%s" typed as minimum counts as %d', (entry, value) => {
  expect(limitMin(readEntry(entry), limits)).toBe(value);
});

test.each([
  ['400', 302],
  ['100', 121],
  ['', 121],
])('"%s" typed as maximum counts as %d', (entry, value) => {
  expect(limitMax(readEntry(entry), limits)).toBe(value);
});

test.each([
  ['99,50', 99.5],
  ['99.5', 99.5],
  ['1.234', 1234],
  ['1,234.50', 1234.5],
  ['$1.234.567 a night', 1234567],
  ['120.', 120],
  ['١٬٢٣٤٫٥', 1234.5],
  [',', 0],
])('whatever the language, "%s" is read as %d', (text, amount) => {
  expect(readEntry(cleanEntry(text))).toBe(amount);
});
