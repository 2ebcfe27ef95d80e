import { difference } from './difference';
import { getStatesByCountry } from './states';

test.each([
  [{ a: 1, b: { c: 2, d: 3 } }, { a: 1, b: { c: 2, d: 4 }, e: 5 }, { b: { d: 3 } }],
  [{ a: [1, { b: 2 }] }, { a: [1, { b: 2 }] }, {}],
  [{ a: undefined, b: null }, {}, { b: null }],
  [
    { a: { b: 1 }, c: 'text' },
    { a: 'text', c: { b: 1 } },
    { a: { b: 1 }, c: 'text' },
  ],
])('what %j has beyond %j', (object, base, changes) => {
  expect(difference(object, base)).toStrictEqual(changes);
});

test('of a list only the changed places are set', () => {
  const changes = difference([1, 2, 3, 4, 5], [1, 9, 3, 9, 5]);
  expect([changes.length, Object.entries(changes)]).toEqual([
    4,
    [
      ['1', 2],
      ['3', 4],
    ],
  ]);
});

test.each([
  ['US', 56, 'AL', 'Wyoming'],
  ['CA', 13, 'AB', 'Yukon'],
  ['CN', 3, 'HK', 'Taiwan'],
])('the regions of %s', (country, count, firstKey, lastName) => {
  const states = getStatesByCountry(country);
  expect([states.length, states[0]?.abbrev, states.at(-1)?.state]).toEqual([count, firstKey, lastName]);
});

test.each(['us', 'MX', '', 'US_'])('no regions for "%s"', (country) => {
  expect(getStatesByCountry(country)).toEqual([]);
});
