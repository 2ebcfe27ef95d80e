/*
 * Covers the place look-ups and the two local parsers with fetch replaced, so that the real
 * building of requests and checking of answers run while nothing leaves the device. The replaced
 * fetch records each address in asked and takes its body from answer, which a test must set before
 * the first body is read. The HTTP status is 200 throughout; failures are played by the status in
 * the body or by an answer that throws.
 */
import { settings } from '@/platform/settings/settings';

import { getGeoList } from './geoList';
import { parseGeoCookies } from './geoService';
import { getGoogleLocation } from './getGoogleLocation';
import { getGooglePlaces } from './getGooglePlaces';
import { getGoogleReverseGeocode } from './getGoogleReverseGeocode';

const asked: URL[] = [];
let answer: (url: URL) => unknown;

beforeEach(() => {
  // Emptied in place, as the tests share this one array; otherwise their counts would include the
  // requests of earlier tests.
  asked.length = 0;
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const url = new URL(address as string);
    asked.push(url);
    return { ok: true, status: 200, json: async () => answer(url) } as Response;
  });
});

const place = (place_id: string) => ({ place_id, description: place_id });

test('places come once each, cities first, even when one question fails', async () => {
  const predictions = { '(cities)': [place('Durham')], '(regions)': [place('Durham'), place('Carolina')] };
  answer = ({ searchParams }) => {
    const types = searchParams.get('types') as keyof typeof predictions | null;
    // answer runs inside json(), so this error rejects the reading of the body, and only for the
    // question without types.
    if (!types) throw new TypeError('Network request failed');
    return { status: 'OK', predictions: predictions[types] };
  };
  const places = getGooglePlaces('Du & R');
  expect(asked).toHaveLength(3); // none waits for another's answer
  await expect(places).resolves.toEqual([place('Durham'), place('Carolina')]);
  // The ampersand must arrive encoded, or the query would split there and the input lose its end.
  expect(asked.map(({ searchParams }) => searchParams.get('input'))).toEqual(['Du & R', 'Du & R', 'Du & R']);
  expect(asked[0]?.origin).toBe(new URL(settings.mapPlatform.host).origin);
});

const result = (formatted_address: string, type: string) => ({
  formatted_address,
  types: [type],
  geometry: { location: { lat: 1, lng: 2 } },
  address_components: [{ long_name: 'Canada', short_name: 'CA', types: ['country'] }],
});

test('a position is called by its town, not by its street', async () => {
  const results = [result('1 Main St', 'street_address'), result('Durham', 'locality')];
  answer = () => ({ status: 'OK', results });
  await expect(getGoogleReverseGeocode(1, 2)).resolves.toBe('Durham');
  // With the locality gone, the street address is the first result and serves as the fallback.
  answer = () => ({ status: 'OK', results: results.slice(0, 1) });
  await expect(getGoogleReverseGeocode(1, 2)).resolves.toBe('1 Main St');
  answer = () => ({ status: 'ZERO_RESULTS', results: [] });
  await expect(getGoogleReverseGeocode(1, 2)).rejects.toThrow('No results found for current location');
});

// Zeros are real coordinates and win over the id; a latitude alone does not count, so the id is
// next, and an empty reference leaves only the text.
test.each([
  [{ latitude: 0, longitude: 0, placeId: 'P' }, '/maps/api/geocode/json'],
  [{ latitude: 1, placeId: 'P' }, '/maps/api/place/details/json'],
  [{}, '/maps/api/place/textsearch/json'],
])('the place %j is asked at %s', async (reference, path) => {
  const found = result('Durham', 'locality');
  // One body serves all three questions: place details are read from result, the other two from
  // results.
  answer = () => ({ status: 'OK', results: [found], result: found });
  await expect(getGoogleLocation('Durham', reference)).resolves.toEqual({
    lat: 1,
    lng: 2,
    types: ['locality'],
    formatted_address: 'Durham',
    countryCode: 'CA',
  });
  expect(asked.map(({ pathname }) => pathname)).toEqual([path]);
});

// A name must follow the start, a semicolon, a comma or white space, so my_country_code is no
// match. toEqual ignores undefined members, which lets {} stand for two codes not found.
test.each([
  [['country_code=US; path=/', 'region_code=CA'], { countryCode: 'US', regionCode: 'CA' }],
  ['a=1, region_code=QC; path=/', { countryCode: undefined, regionCode: 'QC' }],
  ['my_country_code=US', {}],
  [undefined, {}],
])('the cookies %j tell %j', (header, location) => expect(parseGeoCookies(header)).toEqual(location));

test('states are known for two countries', () => {
  // " CA " shows the trimming and lower-casing, and 51 is the fifty states with the District of
  // Columbia. Mexico is a listed country but has no table of states.
  expect([' CA ', 'us', 'mx', 'de'].map((code) => getGeoList(code).states.length)).toEqual([13, 51, 0, 0]);
  expect(getGeoList().states.at(-1)).toEqual({ code: 'dc', name: 'District of Columbia' });
});
