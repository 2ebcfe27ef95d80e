import { openUrl } from '@/platform/links/links';
import { getDeviceLocales } from '@/platform/locales/locales';

import { groupMarkers } from './groupMarkers';
import * as mapApps from './hasMapApps';
import { mapUtils } from './mapUtils';

jest.mock('@/platform/links/links', () => ({ openUrl: jest.fn() }));
jest.mock('./hasMapApps', () => ({ __esModule: true, hasMapApps: false }));
jest.mock('@/platform/locales/locales', () => ({ getDeviceLocales: jest.fn() }));

const speak = (languageTag: string) =>
  jest.mocked(getDeviceLocales).mockReturnValue([{ languageTag, languageCode: '', regionCode: '', usesMetric: true }]);

test.each([
  ['en-GB', 0, 10, 'kilometer', 0.0900009, 0.0900009],
  ['en-US', 60, 10, 'kilometer', 0.0900009, 0.1800018],
  ['de-DE', 40, 50, 'mile', 0.7242102, 0.9453893],
  ['en-US', 0, 5, undefined, 0.072421, 0.072421],
  ['en-GB', 0, 5, undefined, 0.0450005, 0.0450005],
  ['en-US', 0, 5, 'km', 0.0450005, 0.0450005],
])('on a device in %s at latitude %d, %d %s span %d by %d degrees', (device, latitude, distance, unit, high, wide) => {
  speak(device);
  const { latitudeDelta, longitudeDelta } = mapUtils.getMapDeltas({ latitude, distance, distanceUnit: unit });
  expect([latitudeDelta, longitudeDelta]).toEqual([expect.closeTo(high, 6), expect.closeTo(wide, 6)]);
});

const hotel = { lat: '28.5', lng: -81.25, label: 'Hotel (Main)' };
const geoAddress = 'geo:28.5,-81.25?q=28.5,-81.25(Hotel%20(Main))';
const directions = 'https://www.google.com/maps/dir/?api=1&destination=28.5%2C-81.25';
const siteError = 'Error opening Google Maps web: ';

test.each([
  ['openMap', 'map application', [], [geoAddress], []],
  ['openMap', 'map application', [geoAddress], [geoAddress], ['Error opening map: ']],
  ['openMap', 'web site', [], [directions], []],
  ['openMap', 'web site', [directions], [directions], [siteError]],
  ['openMapWithFallback', 'map application', [], [geoAddress], []],
  [
    'openMapWithFallback',
    'map application',
    [geoAddress],
    [geoAddress, directions],
    ['Error opening native map app: '],
  ],
  ['openMapWithFallback', 'web site', [], [directions], []],
  ['openMapWithFallback', 'web site', [directions], [directions], [siteError]],
] as const)('%s on a device with a %s that fails for %j', async (operation, means, dead, opened, errors) => {
  jest.replaceProperty(mapApps, 'hasMapApps', means === 'map application');
  const log = jest.spyOn(console, 'error').mockReturnValue(undefined);
  const open = jest.mocked(openUrl).mockReset();
  open.mockImplementation(async (address) => {
    if (dead.some((one) => one === address)) throw new Error('no');
  });
  expect(await mapUtils[operation](hotel)).toBe(opened.length > dead.length);
  expect(open.mock.calls.flat()).toEqual(opened);
  expect(log.mock.calls.map(([text]) => text as unknown)).toEqual(errors);
  log.mockRestore();
});

test('markers join while they stand closer than the radius on the screen, and only near the view', () => {
  const markers = [0, 0.01, 0.1, 3].map((longitude) => ({
    coordinate: { latitude: 0, longitude },
    marker: <never>null,
  }));
  const list = (longitudeDelta: number, stretch = 1, gap = 0) => {
    const region = { latitude: 0, longitude: 0, latitudeDelta: longitudeDelta, longitudeDelta };
    const { singles, groups } = groupMarkers({ markers, radius: 40, stretch, gap }, region, 400);
    return [singles.map(({ coordinate }) => coordinate.longitude), groups.map(({ members }) => members.length)];
  };
  // A hundredth of a degree is 4, 39 and 41 points wide.
  expect(list(1)).toEqual([[], [3]]);
  expect(list(0.1025)).toEqual([[0.1], [2]]);
  expect(list(0.0975)).toEqual([[0, 0.01], []]);
  expect(list(0.0975, 1.8)).toEqual([[], [2]]);
  // The middle of the first two lies 371 points from the third; alone, none of them is too close.
  expect(list(0.1025, 1, 380)).toEqual([[], [3]]);
  expect(list(0.0975, 1, 380)).toEqual([[0, 0.01], []]);
});
