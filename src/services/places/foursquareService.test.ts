/*
 * Checks foursquareService through a replaced global fetch, so the assertions see the very
 * address, query and headers that would leave the device. Before each test the environment is
 * prod, no key is set and the answer is one place; a test overrides only what it needs.
 * readRequest then takes the latest recorded call apart.
 */
import { secrets } from '@/platform/settings/secrets';
import { settings } from '@/platform/settings/settings';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { foursquareService } from './foursquareService';

const place = { fsq_place_id: '1', name: 'Larch Park' };
const fetchMock = jest.spyOn(globalThis, 'fetch');
/**
 * ok follows the status, so a 503 takes the service's failure path. Only the three members that
 * askPlainly reads are supplied, hence the cast.
 */
const answer = (status: number, body: unknown) =>
  fetchMock.mockImplementation(async () => ({ ok: status < 300, status, json: async () => body }) as Response);
const readRequest = () => {
  const [address, { headers, credentials } = {}] = fetchMock.mock.lastCall!;
  const [path, query] = (address as string).split('?');
  return { path, query: Object.fromEntries(new URLSearchParams(query)), headers, credentials };
};

beforeEach(() => {
  jest.replaceProperty(secrets, 'placesKey', undefined);
  store.dispatch(setEnvironment('prod'));
  jest.spyOn(console, 'error').mockImplementation();
  answer(200, { results: [place] });
});

const { searchNearbyPlaces, searchByRegion } = foursquareService;

// The wide region's 40,000 metres are cut to the maximum of 25,000, while 8000 passes unchanged.
// Coordinates given as strings or numbers end in the same ll text.
test.each([
  ['near a hotel', () => searchNearbyPlaces('28.5', '-81.4'), { radius: '10000', limit: '5' }],
  ['in a wide region', () => searchByRegion(28.5, -81.4, 40_000), { radius: '25000', limit: '50' }],
  ['in a small region', () => searchByRegion(28.5, -81.4, 8000, { limit: 7 }), { radius: '8000', limit: '7' }],
  [
    'for parks',
    () => searchNearbyPlaces(28.5, -81.4, { categories: 'park' }),
    { radius: '10000', limit: '5', categories: 'park' },
  ],
])('asks %s', async (_name, search, expected) => {
  expect(await search()).toEqual([place]);
  const { query, credentials } = readRequest();
  // The comparison is exact, so a search without categories must leave that parameter out and not
  // send it empty.
  expect(query).toEqual({ ll: '28.5,-81.4', fields: expect.stringContaining('photos'), ...expected });
  expect(credentials).toBe('omit');
});

const accept = { Accept: 'application/json' };

test.each([
  ['a guest’s app asks the company’s server, without a key', 'prod', undefined, accept],
  [
    'a tester’s app has a key',
    'prod',
    'K1',
    { ...accept, Authorization: 'Bearer K1', 'X-Places-Api-Version': '2025-06-17' },
  ],
  ['the local company gets no key', 'local', 'K1', accept],
] as const)('%s', async (_name, environment, key, headers) => {
  jest.replaceProperty(secrets, 'placesKey', key);
  store.dispatch(setEnvironment(environment));
  await searchNearbyPlaces(1, 2);
  const { endpoint } = store.getState().app.environmentConfig;
  const address = environment === 'local' ? `${endpoint}/foursquare` : settings.placesService;
  expect(readRequest()).toMatchObject({ path: `${address}/places/search`, headers });
  // toMatchObject lets extra headers through; this exact check catches an Authorization header
  // where no key belongs.
  expect(readRequest().headers).toEqual(headers);
});

test('no places are an answer, a failure is none', async () => {
  answer(200, {});
  expect(await searchNearbyPlaces(1, 2)).toEqual([]);
  answer(503, {});
  await expect(searchNearbyPlaces(1, 2)).rejects.toThrow('Failed to search for places');
  // A rejected fetch goes through the catch in ask, a 503 through its isOk check; both must end in
  // the same message.
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  await expect(searchNearbyPlaces(1, 2)).rejects.toThrow('Failed to search for places');
});
