/*
 * Runs the search widget inside the whole app, with the real store and navigation, and checks
 * where a search leads and what it leaves in the store. Two tables first cover how a link's place
 * and date are read. The later tests open the widget from a link or from the rooms, then press the
 * button or go back, and compare routes and booking state.
 */
import { renderApp } from '../../../../jest/renderApp';

import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { showAlert } from '@/platform/alert/showAlert';
import {
  beginRoomsSearchEdit,
  discardBookingModificationState,
  setAdults,
  setBookWithPoints,
  setDestination,
  setEndDate,
  setRoomCount,
  setUsedCurrentLocationForSearch,
} from '@/store/slices/bookingSlice';
import { convertDeepLinkDateToBookingDate } from '@/booking/criteria/writeLinkedStay';
import { type LinkParams, setSessionParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { resolveDestinationFromParams } from './prefill';

// Replaced by a mock so that a test can read the alert's buttons and press one itself.
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
// What the results do is theirs to test.
jest.mock('@/screens/search/SearchResults/SearchResultsScreen', () => ({ SearchResultsScreen: () => null }));

const lisbon = { description: 'Lisbon, Portugal', mainText: 'Lisbon', secondaryText: 'Portugal' };

const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => actions.forEach((action) => store.dispatch(action)));
/**
 * Looks inside the widget's container, since screens lower in the stack may stay mounted and have
 * a search button of their own.
 */
const press = () =>
  act(async () => {
    fireEvent.press(within(screen.getByTestId(BookIds.searchWidgetContainer)).getByTestId(BookIds.searchButton));
  });
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

/**
 * The rooms are opened first, so that they lie beneath the widget for Update or going back to
 * reach.
 */
async function open(params?: RouteParams[typeof Screens.SearchWidget]) {
  await renderApp();
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  await act(async () => rootNavigationRef.navigate(Screens.SearchWidget, params));
  await screen.findByTestId(BookIds.searchWidgetContainer);
}

// The store is shared by the tests, so an edit left open by one must not reach the next.
beforeEach(() => store.dispatch(discardBookingModificationState()));

// Text in loc comes first, then a full pair of coordinates, then the destination. A blank loc is
// passed over, while 0, 0 counts as a real place; a latitude alone doesn't, so Porto is used.
test.each<[LinkParams, string | undefined]>([
  [{ loc: ' ', latitude: 0, longitude: 0, destination: 'Porto' }, '0, 0'],
  [{ loc: ' Lisbon', latitude: 1, longitude: 2 }, ' Lisbon'],
  [{ latitude: 1, destination: 'Porto' }, 'Porto'],
  [{ hotelId: '06929' }, undefined],
])('a link with %j searches in %s', (params, description) => {
  expect(resolveDestinationFromParams(params)?.description).toBe(description);
});

// A link's date is read as month/day/year. Another format, or a day that doesn't exist such as 30
// February, gives undefined.
test.each([
  ['03/14/2030', '2030-03-14'],
  ['2030-03-14', undefined],
  ['02/30/2030', undefined],
])('a link’s date %s is the day %s', (text, day) => {
  expect(convertDeepLinkDateToBookingDate(text)).toBe(day);
});

test('a link’s search takes the place of the one before, for one night unless it says more', async () => {
  // The end date and the location flag are leftovers of an earlier search. The link names no end,
  // so the stay must become 14 to 15 March and not run until 2031.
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
  // Emptied once used, so the same link isn't applied again.
  expect(store.getState().deeplink.sessionParams).toEqual({});

  await press();
  expect(getRoutes()).toEqual([Screens.Tabs, Screens.SearchResults]);
});

test('from the rooms: Update returns to them, leaving brings the search back as it was', async () => {
  await dispatch(setDestination(lisbon), beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  // Params are waiting here, but in edit mode the widget must leave them alone: the destination is
  // still Lisbon at the end.
  await dispatch(setSessionParams({ loc: 'Porto' })); // of a link that led elsewhere
  await open({ isEditMode: true });
  await dispatch(setAdults(3));
  const before = getRoutes();
  await press();
  // The widget was the last route, so Update has to take it off and return to the rooms below, not
  // put a second rooms screen on top.
  expect(getRoutes()).toEqual(before.slice(0, -1));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.Rooms, params: { focusHeader: true } });
  expect(store.getState().booking).toMatchObject({ destination: lisbon, adults: 3, roomsSearchEdit: null });

  // A new edit starts from 3 adults. Going back drops the change to 1 and restores the 3, whereas
  // Update above kept its change.
  await dispatch(beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  await act(async () => rootNavigationRef.navigate(Screens.SearchWidget, { isEditMode: true }));
  await dispatch(setAdults(1));
  await act(async () => rootNavigationRef.goBack());
  expect(store.getState().booking).toMatchObject({ destination: lisbon, adults: 3, roomsSearchEdit: null });
});

test('from the rooms: a booked stay that is being changed keeps its hotel', async () => {
  await dispatch(beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  await open({ isEditMode: true, isChangingStay: true });
  screen.getByText('Seaside Inn');
  const buttons = within(screen.getByTestId(BookIds.searchWidgetContainer)).getAllByRole('button');
  // The destination isn't among the buttons, as the hotel of a booked stay can't be exchanged
  // here.
  expect(buttons.map((button) => button.props.testID as string)).toEqual([
    BookIds.datesLabel,
    BookIds.partyCompositionLabel,
    BookIds.searchButton,
  ]);
});

test('from the rooms: another place begins a new search', async () => {
  await dispatch(setDestination(lisbon), beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }));
  await open({ isEditMode: true });
  // A description other than the one the edit began with makes this a new search, so the results
  // replace the rooms in the stack.
  await dispatch(setDestination({ ...lisbon, description: 'Porto' }));
  await press();
  expect(getRoutes()).toEqual([Screens.Tabs, Screens.SearchResults]);
  expect(store.getState().booking).toMatchObject({ destination: { description: 'Porto' }, roomsSearchEdit: null });
});

test('from the rooms: points pay for one room, so the guest is asked before Update returns to them', async () => {
  await dispatch(
    setRoomCount(2),
    setBookWithPoints(true),
    beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }),
  );
  await open({ isEditMode: true });
  await press();
  // The third argument of the alert holds its buttons.
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => buttons?.find(({ text }) => text === 'Book with points')?.onPress?.());
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.SearchWidget);
  // The empty object matches any object but not null, so this checks that the edit is still open.
  // The choice lowers two rooms to one, and a second press is needed to return.
  expect(store.getState().booking).toMatchObject({ roomCount: 1, roomsSearchEdit: {} });
  await press();
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Rooms);
});
