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

test('only digits and one point can be typed', () => {
  const entry = ['1', '2', 'a', '.', '5', '.', '6'].reduce((text, key) => cleanEntry(text + key), '');
  expect(entry).toBe('12.56');
});
