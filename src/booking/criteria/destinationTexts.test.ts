/*
 * Checks, on tables of texts, that the region comes from the last parts that aren't empty, and the
 * city from the first.
 */
import { extractCityName, parseDestinationRegion } from './destinationTexts';

test.each([
  ['Orange County, Florida, United States', { state: 'Florida', country: 'United States' }],
  ['Florida, , United States,', { state: 'Florida', country: 'United States' }],
  [' Iceland ', { country: 'Iceland' }],
  [undefined, {}],
])('%p lies in %j', (text, region) => {
  expect(parseDestinationRegion(text)).toEqual(region);
});

// With nothing before the comma, the whole trimmed text comes back.
test.each([
  ['Orlando, FL', 'Orlando'],
  [' Orlando ', 'Orlando'],
  [', FL', ', FL'],
  [null, ''],
])('%p names the city "%s"', (text, city) => {
  expect(extractCityName(text)).toBe(city);
});
