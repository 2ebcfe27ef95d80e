/*
 * Drives the search widget inside the whole app, with the app's own store and navigation, and
 * checks the two prefill helpers directly. The screen tests prepare the booking state, open the
 * widget above the rooms, press search, and then read the routes and the store.
 */
import { renderApp } from '../../../jest/renderApp';

import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { rootNavigationRef } from '@/app/navigation/rootNavigationRef';
import { Screens } from '@/app/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import {
  beginRoomsSearchEdit,
  discardBookingModificationState,
  setAdults,
  setDestination,
  setEndDate,
  setUsedCurrentLocationForSearch,
} from '@/store/slices/bookingSlice';
import { type LinkParams, setSessionParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { convertDeepLinkDateToBookingDate, resolveDestinationFromParams } from './prefill';

// What the results do is theirs to test.
jest.mock('@/screens/SearchResults/SearchResultsScreen', () => ({ SearchResultsScreen: () => null }));

const lisbon = { description: 'Lisbon, Portugal', mainText: 'Lisbon', secondaryText: 'Portugal' };

/**
 * Dispatches in the given order inside one `act`, so the screen has caught up before the next
 * step.
 */
const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => actions.forEach((action) => store.dispatch(action)));
const press = () =>
  act(async () => {
    // Looks inside the widget only: a button with the same id on a screen still mounted below
    // would make the query ambiguous.
    fireEvent.press(within(screen.getByTestId(BookIds.searchWidgetContainer)).getByTestId(BookIds.searchButton));
  });
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

/**
 * Puts the rooms beneath the widget, so that an edit has a screen to return to.
 */
async function open(params?: { isEditMode: boolean }) {
  await renderApp();
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  await act(async () => rootNavigationRef.navigate(Screens.SearchWidget, params));
  await screen.findByTestId(BookIds.searchWidgetContainer);
}

// The tests share one store, so what an edit left behind mustn't reach the next test.
beforeEach(() => store.dispatch(discardBookingModificationState()));

// A blank `loc` is passed over, and zeros are a real position, hence "0, 0" before Porto. The
// blank in front of " Lisbon" is kept. A latitude alone is no position, and a hotel's id names no
// place.
test.each<[LinkParams, string | undefined]>([
  [{ loc: ' ', latitude: 0, longitude: 0, destination: 'Porto' }, '0, 0'],
  [{ loc: ' Lisbon', latitude: 1, longitude: 2 }, ' Lisbon'],
  [{ latitude: 1, destination: 'Porto' }, 'Porto'],
  [{ hotelId: '06929' }, undefined],
])('a link with %j searches in %s', (params, description) => {
  expect(resolveDestinationFromParams(params)?.description).toBe(description);
});

// The second date is already in the booking's own form, which a link may not use; the third is a
// day that doesn't exist.
test.each([
  ['03/14/2030', '2030-03-14'],
  ['2030-03-14', undefined],
  ['02/30/2030', undefined],
])('a link’s date %s is the day %s', (text, day) => {
  expect(convertDeepLinkDateToBookingDate(text)).toBe(day);
});

test('a link’s search takes the place of the one before, for one night unless it says more', async () => {
  // The end date left from before lies months after the link's check-in. The link names no
  // check-out, so the stay has to end on the next day, 2030-03-15.
  await dispatch(
    setEndDate('2031-01-01'),
    setUsedCurrentLocationForSearch(true),
    setSessionParams({ loc: 'Porto', checkInDate: '03/14/2030', children: 2, childAge: [4, 9], specialRate: 'AAA' }),
  );
  await open();
  expect(store.getState().booking).toMatchObject({
    destination: { description: 'Porto' },
    startDate: '2030-03-14',
    endDate: '2030-03-15',
    childrenAges: [4, 9],
    specialRateType: 'AAA',
    usedCurrentLocationForSearch: false,
  });
  // The link's parameters are used up, so opening the widget again won't write them over the
  // guest's changes.
  expect(store.getState().deeplink.sessionParams).toEqual({});

  await press();
  // The rooms and the widget have left the stack, and the results lie directly on the tabs.
  expect(getRoutes()).toEqual([Screens.Tabs, Screens.SearchResults]);
});

test('from the rooms: Update returns to them, leaving brings the search back as it was', async () => {
  await dispatch(setDestination(lisbon), beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  await open({ isEditMode: true });
  await dispatch(setAdults(3));
  const before = getRoutes();
  await press();
  // Just the last route, the widget, is gone; the ones below are untouched.
  expect(getRoutes()).toEqual(before.slice(0, -1));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.Rooms, params: { focusHeader: true } });
  expect(store.getState().booking).toMatchObject({ destination: lisbon, adults: 3, roomsSearchEdit: null });

  // A second edit starts from three adults. The change to one adult is made after that start and
  // dropped by going back, so three are expected again.
  await dispatch(beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  await act(async () => rootNavigationRef.navigate(Screens.SearchWidget, { isEditMode: true }));
  await dispatch(setAdults(1));
  await act(async () => rootNavigationRef.goBack());
  expect(store.getState().booking).toMatchObject({ destination: lisbon, adults: 3, roomsSearchEdit: null });
});

test('from the rooms: another place begins a new search', async () => {
  await dispatch(setDestination(lisbon), beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  await open({ isEditMode: true });
  // Only the description differs from the place before, and that is enough to make it a new
  // search.
  await dispatch(setDestination({ ...lisbon, description: 'Porto' }));
  await press();
  expect(getRoutes()).toEqual([Screens.Tabs, Screens.SearchResults]);
  expect(store.getState().booking).toMatchObject({ destination: { description: 'Porto' }, roomsSearchEdit: null });
});
