import { cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { openExternalLink } from '@/auth/links/openExternalLink';
import { localeUtils } from '@/content/localeUtils';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { Region } from '@/platform/maps/types';
import { type FoursquarePlace, foursquareService } from '@/services/places/foursquareService';

import { connectToCompany } from '../../../../jest/connectToCompany';
import FakeMap, { Marker } from '../../../../jest/FakeMap';
import { renderScreen } from '../../../../jest/renderScreen';
import { wait } from '../../../../jest/wait';
import { AreaAttractionsScreen } from './AreaAttractionsScreen';

jest.mock('@/auth/links/openExternalLink', () => ({ openExternalLink: jest.fn(async () => undefined) }));

connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
const search = jest.spyOn(foursquareService, 'searchNearbyPlaces');

const makePlace = (name: string, latitude: number, more: Partial<FoursquarePlace> = {}): FoursquarePlace => ({
  fsq_place_id: name,
  name,
  latitude,
  longitude: -81.4,
  website: `https://${name}.example`,
  ...more,
});
const museum = makePlace('museum', 28.6, { categories: [{ name: 'Museum' }], price: 2, distance: 850.4, rating: 8.7 });
const park = makePlace('park', 28.4, { distance: 2000, rating: 0 });
const nowhere = makePlace('nowhere', 0, { latitude: undefined });

const params = { hotelLatitude: '28.5', hotelLongitude: '-81.4', hotelName: 'Pier Inn', brandCode: '', hotelCode: '' };
const getMap = () => screen.getByTestId('area-attractions-map');

/** Pins are placed once the map knows its width. */
const measureMap = () =>
  fireEventAsync(getMap().parent!.parent!, 'layout', { nativeEvent: { layout: { width: 390 } } });

async function open(given: Partial<typeof params> = {}) {
  await renderScreen(AreaAttractionsScreen, Screens.AreaAttractions, { ...params, ...given });
  if (screen.queryByTestId('area-attractions-map')) await measureMap();
}
const press = async (name: string | RegExp) => fireEventAsync.press(await screen.findByRole('button', { name }));
const pressPin = async (name: string) => {
  const pin = await screen.findByRole('button', { name });
  await fireEventAsync(pin, 'accessibilityTap');
};

const pressHotel = () => fireEventAsync(screen.getByTestId('area-attractions-map-hotel-pin'), 'accessibilityTap');
/** As when the guest lets go of the map. */
const settle = (region: Partial<Region>) =>
  fireEventAsync(getMap(), 'regionChangeComplete', { ...FakeMap.region, ...region });

beforeEach(() => {
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  search.mockReset().mockResolvedValue([nowhere, museum, park]);
  sendEvent.mockClear();
});
afterEach(async () => {
  await cleanupAsync();
  jest.useRealTimers();
});

test('a pin shows its place, and the card opens the place’s page; the map itself closes it', async () => {
  await open();
  await pressPin('2. park');
  expect(sendEvent.mock.lastCall).toMatchObject([{ mapInteraction: { variant: '2. park' } }]);
  await press('2. park, ');
  await waitFor(() =>
    expect(openExternalLink).toHaveBeenCalledWith('https://park.example', undefined, expect.anything()),
  );
  expect(sendEvent.mock.lastCall).toMatchObject([
    { cardClick: { headerText: 'Area Attractions', cardText: '2. park', cardUrl: 'https://park.example' } },
  ]);

  await fireEventAsync(getMap(), 'panDrag');
  expect(screen.queryByTestId('area-attractions-preview')).not.toBeOnTheScreen();
});

test.each([
  [true, '0.5 miles away', '1.2 miles away'],
  [false, '850m away', '2.0 km away'],
])('the list numbers its own places, and says what is known of each, in miles: %s', async (isInMiles, near, far) => {
  jest.spyOn(localeUtils, 'getIsUSLocale').mockReturnValue(isInMiles);
  await open();
  await pressPin('1. museum');
  await press('List');
  expect(screen.queryByTestId('area-attractions-preview')).not.toBeOnTheScreen();
  await screen.findByRole('button', { name: '1. nowhere, ' });
  await screen.findByRole('button', { name: '2. museum, Museum | $$' });
  expect(screen.getByText(near)).toBeOnTheScreen();
  expect(screen.getByText(far)).toBeOnTheScreen();
  expect(screen.getByText('8.7')).toBeOnTheScreen();
  expect(screen.queryByText('0')).not.toBeOnTheScreen();
});

test('a search that fails can be tried again, on the map and in the list', async () => {
  search.mockRejectedValue(new Error('down'));
  await open();
  await screen.findByText("Attractions couldn't be loaded");
  await press('List');
  await screen.findByText("Attractions couldn't be loaded");
  search.mockResolvedValue([]);
  await press('Retry');
  await screen.findByText('No attractions found nearby');
  search.mockResolvedValue([museum]);
  await press('Map');
  await press('Retry');
  await measureMap();
  expect(await screen.findByRole('button', { name: '1. museum' })).toBeOnTheScreen();
});

test('a hotel without a position has no map and asks for nothing', async () => {
  await open({ hotelLatitude: '' });
  await screen.findByText('No attractions found nearby');
  expect(search).not.toHaveBeenCalled();
});

test('the hotel tells its name when it is pressed, and hides it when it is pressed again', async () => {
  search.mockResolvedValue([]);
  await open();
  await pressHotel();
  expect(screen.getByText('Pier Inn')).toBeOnTheScreen();
  await pressHotel();
  expect(screen.queryByText('Pier Inn')).not.toBeOnTheScreen();
});

test('on Android the pin of the hotel is drawn anew when its logo has come', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const redraw = jest.spyOn(Marker.prototype, 'redraw');
  search.mockResolvedValue([]);
  await open({ brandCode: 'CV', hotelCode: '34374' });
  const logo = await screen.findByTestId('area-attractions-map-hotel-pin-logo');
  redraw.mockClear();
  await fireEventAsync(logo, 'display');
  expect(redraw).toHaveBeenCalled();
  system.restore();
});

test('places beside the hotel join each other, but not the hotel', async () => {
  search.mockResolvedValue([makePlace('cafe', 28.5), makePlace('bar', 28.5)]);
  await open();
  await screen.findByRole('button', { name: '2 places' });
  await pressHotel();
  expect(screen.getByText('Pier Inn')).toBeOnTheScreen();
});

// The last one: the clock that it replaces would hold up those after it.
test('the map fits itself to the first places once, and later searches follow it', async () => {
  jest.useFakeTimers();
  await open();
  const around = { latitudeDelta: 0.09, longitudeDelta: 0.1 };
  await wait(350);
  expect(FakeMap.region).toMatchObject({ latitude: 28.5, latitudeDelta: expect.closeTo(0.2) });
  await wait(1000);
  expect(search.mock.calls).toEqual([
    ['28.5', '-81.4', { radius: 10_000, limit: 50 }],
    ['28.5', '-81.4', { limit: 50 }],
  ]);

  for (const latitude of [28.1, 28.2, 28.3]) {
    // oxlint-disable-next-line no-await-in-loop
    await settle({ latitude, ...around });
    // oxlint-disable-next-line no-await-in-loop
    await wait(200);
  }
  expect(search).toHaveBeenCalledTimes(2);
  await wait(400);
  expect(search.mock.calls.slice(2)).toEqual([['28.3', '-81.4', { radius: 5000, limit: 50 }]]);

  // Too wide a look: what lies around the hotel is asked for.
  await settle({ latitude: 30, latitudeDelta: 0.5 });
  await wait(600);
  expect(search.mock.lastCall).toEqual(['28.5', '-81.4', { radius: 25_000, limit: 50 }]);
  expect(FakeMap.region).toMatchObject({ latitude: 28.5 });
});
