/*
 * Checks what pins say, how near they may stand before they join, how hotels of one address are
 * spread, and the way from a bubble to a pressed pin. The first tests call the pure functions
 * directly with small partial hotels. The last one renders MapView, presses markers by their
 * spoken names and reads from FakeMap.region where the map was sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';

import type { SearchResultProperty } from '@/booking/search/types';
import { t } from '@/content/strings/translate';
import { bundledTranslations } from '@/content/strings/bundledTranslations';

import FakeMap from '../../../../../jest/FakeMap';
import { renderComponent } from '../../../../../jest/renderComponent';
import { getClusterRadius, spreadHotels } from './mapLayout';
import { MapView } from './MapView';
import { getPinLabel } from './pinLabel';
import type { ResultsMapHandle } from './useMapCamera';

const cash = (averageAmountToDisplay: number, currencyCode = 'USD') => ({ averageAmountToDisplay, currencyCode });
/**
 * In the rows below a rate of type '30' is labelled with points alone, while one of type '29' also
 * names its money.
 */
const award = (redemptionType: string, redemptionQuantity: string, amount = 0) => ({
  redemptionType,
  redemptionQuantity,
  ...cash(amount),
});

/**
 * Spread first in a row, so that later keys win, as in 'taken'. The 'loading' row leaves it out,
 * because the loading label needs an undefined availabilityStatus.
 */
const available = { availabilityStatus: 'Available', pricesFailed: false, allRoomRates: [] };

const getLabel = (hotel: object, options: { isWithPoints?: boolean; isRateLoading?: boolean }) =>
  getPinLabel(hotel as SearchResultProperty, {
    isWithPoints: false,
    isRateLoading: false,
    language: 'en-us',
    t: (key) => t(key, bundledTranslations, true),
    ...options,
  });

// The row's name also steers the test: only 'loading' sets isRateLoading. Cents are split off, not
// rounded in: 1234.5 gives "$1,234" and "50". Euros show no symbol on the pin, since labelCash
// draws one only for USD, but the spoken text has it.
test.each([
  ['a price', { ...available, roomRates: cash(1234.5) }, '$1,234', '50', 'Price $1,234.50'],
  ['euros', { ...available, roomRates: cash(80, 'EUR') }, '80', '00', 'Price €80.00'],
  ['no price', { ...available, roomRates: cash(0) }, '$--', undefined, 'No Availability'],
  ['taken', { ...available, availabilityStatus: 'UnAvailable' }, 'No availability', undefined, 'No availability'],
  ['failed', { allRoomRates: [], pricesFailed: true }, '--', undefined, "Prices couldn't be loaded"],
  ['loading', { allRoomRates: [], pricesFailed: false }, '…', undefined, 'Loading...'],
])('%s', (name, hotel, text, smallText, spoken) => {
  expect(getLabel(hotel, { isRateLoading: name === 'loading' })).toEqual({ text, smallText, spoken });
});

// The lower of two points rates wins although it comes second.
test.each([
  ['points', [award('30', '22500'), award('30', '15000')], '15,000', 'PTS', '15,000 Points'],
  ['points with money', [award('29', '7500', 45)], '7,500', 'PTS + $45 USD', '7,500 Points + $45 USD'],
])('%s', (_case, allRoomRates, text, smallText, spoken) => {
  expect(getLabel({ ...available, allRoomRates }, { isWithPoints: true })).toEqual({ text, smallText, spoken });
});

// The radius is 150 times the root of the height, at most 40: 0.05 gives 33.5, rounded to 34,
// while 0.72 would give 127 and is capped.
test.each([
  [0.72, 40],
  [0.05, 34],
  [0.01, 15],
  [0.001, 5],
  [0, 0],
])('in a view %d degrees high, pins join within %d points', (latitudeDelta, radius) => {
  expect(getClusterRadius(latitudeDelta)).toBe(radius);
});

// Both latitudes round to 40.123456, so the two hotels form one group. With angles of 0 and π the
// first moves 0.0001 degrees north and the second as far south. Keys are places in the list, so 1
// is simply absent.
test('hotels of one address stand around it; a hotel without a position has no pin', () => {
  const place = { latitude: '40.1234561', longitude: -80 };
  const hotels = [
    place,
    { latitude: '', longitude: '-80' },
    { ...place, latitude: 40.1234564 },
    { latitude: 41, longitude: 2 },
  ];
  expect([...spreadHotels(hotels)]).toEqual([
    [0, { latitude: expect.closeTo(40.1235561, 7), longitude: -80 }],
    [2, { latitude: expect.closeTo(40.1233564, 7), longitude: expect.closeTo(-80, 7) }],
    [3, { latitude: 41, longitude: 2 }],
  ]);
});

const hotel = (hotelCode: string, longitude: string) =>
  ({
    ...available,
    hotelCode,
    hotelName: `Inn ${hotelCode}`,
    latitude: '28.5',
    longitude,
    roomRates: cash(99),
  }) as unknown as SearchResultProperty;
/**
 * 0.02 of 0.8 degrees on a map 390 points wide is about 10 points, well within the radius of 40,
 * so the two hotels begin as one bubble.
 */
const region = { latitude: 28.5, longitude: -81.4, latitudeDelta: 0.7, longitudeDelta: 0.8 };

// The layout event supplies the width. The expected latitude is 28.5 - 0.22 * 0.01 = 28.4978:
// showPin keeps the zoom that the opened bubble left and moves the centre south of the pin. It
// does so in a timeout, hence waitFor.
test('a bubble opens into its pins, and a pressed pin rises above its card; filters show the town again', async () => {
  const data = [hotel('00001', '-81.4'), hotel('00002', '-81.38')];
  const onPinPress = jest.fn();
  const pressed = { data, onPinPress, region, testID: 'map' };
  const map = createRef<ResultsMapHandle>();
  await renderComponent(<MapView {...pressed} ref={map} selectedProperty={null} />);
  fireEvent(screen.getByTestId('map').parent!.parent!, 'layout', { nativeEvent: { layout: { width: 390 } } });

  fireEvent(await screen.findByRole('button', { name: '2 properties' }), 'accessibilityTap');
  fireEvent(await screen.findByRole('button', { name: 'Inn 00002, Price $99.00' }), 'accessibilityTap');
  expect(onPinPress.mock.calls).toEqual([[data[1]]]);
  await waitFor(() =>
    expect(FakeMap.region).toEqual({
      latitude: 28.4978,
      longitude: -81.38,
      latitudeDelta: 0.01,
      longitudeDelta: expect.closeTo(0.02),
    }),
  );

  await act(async () => map.current?.showRegion());
  expect(FakeMap.region).toEqual(region);
});
