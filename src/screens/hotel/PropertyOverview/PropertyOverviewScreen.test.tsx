/*
 * Runs the hotel page inside the whole app, moving through the root navigation and reading the
 * results from the screen, the store and the recorded analytics events. The cases cover which
 * hotel is selected as pages come and go, links to unknown hotels, prices from cached, late or
 * failing answers, and a lost network. Helpers wrap navigation and dispatches in act, so that
 * React has applied the updates before the next expectation. Spies on the booking service hold
 * back or replace single answers.
 */
import { company, renderApp } from '../../../../jest/renderApp';

import { onlineManager } from '@tanstack/react-query';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { TEST_IDS } from '@/components/testIds';
import { getIn } from '@/content/records';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { bookingService } from '@/services/bookingService';
import { queryClient } from '@/store/queryClient';
import {
  discardBookingModificationState,
  setBookWithPoints,
  setRoomCount,
  setSelectedProperty,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';

const CALVENLY = 'Calvenly by Zandoro Orlando Library Square';

const getSelected = () => store.getState().booking.selectedProperty;
const goBack = () => act(async () => rootNavigationRef.goBack());
/**
 * The void drops the returned action, so act gets a callback that resolves to nothing.
 */
const select = (hotel: Parameters<typeof setSelectedProperty>[0]) =>
  act(async () => void store.dispatch(setSelectedProperty(hotel)));
const open = (params: RouteParams[typeof Screens.PropertyOverview]) =>
  act(async () => rootNavigationRef.navigate(Screens.PropertyOverview, params));

/**
 * Filled by the sendEvent spy and replaced before each test, so counts concern one test alone.
 */
let events: { eventType?: unknown; page?: unknown }[];

beforeEach(() => {
  // One test goes offline; this brings the network state back even if that test stops halfway.
  onlineManager.setOnline(true);
  events = [];
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(experiencePlatform, 'sendEvent').mockImplementation(async (event) => void events.push(event));
  store.dispatch(discardBookingModificationState());
});

// Follows the selection through two situations: the page itself selected the hotel, so leaving it
// clears the selection; or a booking chose the same hotel meanwhile, so it must stay.
test('a hotel that a link names is the selected one while its page is in front, and takes nothing else with it', async () => {
  await renderApp();
  // The spaces around the id are deliberate: the selection below must hold the id without them.
  await open({ hotelId: ' 34374 ', isAvailable: true, fillSearchLocationFromPropertyCoords: true });
  await screen.findByText(CALVENLY);
  await waitFor(() => expect(store.getState().booking.hotelAmenities[0]?.iconId).toBeTruthy());
  expect(getSelected()).toMatchObject({ hotelCode: '34374', hotelId: '34374', hotelName: CALVENLY });
  await waitFor(() => expect(store.getState().booking.destination.description).toContain('Orlando'));

  // Another hotel is booked above it, and given up.
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  // Stands for a booking begun on the screen above; going back must bring the linked hotel and its
  // amenities back.
  await select({ hotelCode: '96804', hotelName: 'Another' });
  expect(getSelected()?.hotelCode).toBe('96804');
  await goBack();
  expect(getSelected()?.hotelCode).toBe('34374');
  expect(store.getState().booking.hotelAmenities).not.toEqual([]);
  await goBack();
  // The hotel was selected only by its page, so nothing stays behind.
  expect(getSelected()).toBeNull();

  // A stay at the same hotel begins elsewhere while the page is still there.
  await select({ hotelCode: '34374' });
  await open({ hotelId: '34374' });
  await screen.findByText(CALVENLY);
  expect(getSelected()?.hotelName).toBe(CALVENLY);
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  // The same code is selected again, now from the rooms. The reset then removes the page from
  // under them, and this later selection has to survive.
  await select({ hotelCode: '34374', hotelName: CALVENLY });
  await act(async () => rootNavigationRef.reset({ routes: [{ name: Screens.Tabs }, { name: Screens.Rooms }] }));
  expect(getSelected()?.hotelCode).toBe('34374');
});

test('the results below a linked hotel are searched for when the guest comes to them', async () => {
  await renderApp();
  // A promise that never settles keeps the search open, so no answer can influence the count of
  // calls.
  const search = jest.spyOn(bookingService, 'getMultiPropertySearch').mockReturnValue(new Promise(() => undefined));
  const routes = [
    { name: Screens.Tabs },
    { name: Screens.SearchResults, params: { searchTerm: 'Orlando' } },
    { name: Screens.PropertyOverview, params: { hotelId: '34374' } },
  ];
  // Puts three screens on the stack at once with the hotel on top, as a link might, so the results
  // exist without ever having been in front.
  await act(async () => rootNavigationRef.reset({ index: 2, routes }));
  await screen.findByText(CALVENLY);
  expect(search).not.toHaveBeenCalled();
  await goBack();
  await waitFor(() => expect(search).toHaveBeenCalledTimes(1));
  search.mockRestore();
});

test.each(['99999', '../1', ''])('a link to the hotel "%s" says that there is none', async (hotelId) => {
  await renderApp();
  // With another hotel selected beforehand, its name must not turn up on the page of an unknown
  // one.
  await select(hotelId ? { hotelCode: '34374', hotelName: CALVENLY } : null);
  await open({ hotelId });
  await screen.findByText("We can't find this hotel");
  expect(screen.queryByText(CALVENLY)).toBeNull();
  expect(screen.queryByTestId(TEST_IDS.sticky_footer_container)).toBeNull();
  await fireEventAsync.press(screen.getByTestId(PropertyOverviewIds.headerBackButton));
  expect(rootNavigationRef.getCurrentRoute()?.name).not.toBe(Screens.PropertyOverview);
});

// Points show only when both conditions hold. The second row changes the number of rooms, the
// third the hotel, and each falls back to a price in dollars. The first column serves the test's
// title alone.
test.each([
  ['one room in a hotel that takes them', '34374', 1, 'Points/Night'],
  ['two rooms', '34374', 2, 'USD/Night'],
  ['a hotel outside the programme', '37502', 1, 'USD/Night'],
])('a search with points for %s shows a price, and its rooms can be chosen', async (_, hotelId, rooms, unit) => {
  store.dispatch(setBookWithPoints(true));
  store.dispatch(setRoomCount(rooms));
  await renderApp();
  await open({ hotelId, isAvailable: true });
  expect(await screen.findByText(unit)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Select Room' })).toBeEnabled();
});

// The first visit fills the cache. Its answer is then filed under a search for two hotels, so the
// second visit has a price to show while its own request is still open.
test('the price of its card opens the rooms, until an answer without the hotel takes it away', async () => {
  await renderApp();
  await open({ hotelId: '34374', isAvailable: true });
  await screen.findByText('USD/Night');
  const [[family, criteria], answer] = queryClient.getQueriesData({ queryKey: ['GET_SUMMARY_RETRIEVE'] })[0]!;
  const listed = { ...(criteria as object), hotelCode: ['34374', '96804'] };
  queryClient.setQueryData([family, listed], answer); // the hotel was one of a list
  await goBack();
  // Exact is needed because TanStack Query matches keys partially by default: a key with the hotel
  // codes ['34374'] would also match ['34374', '96804'] and remove the copy.
  queryClient.removeQueries({ queryKey: [family, criteria], exact: true });

  // Holds the resolver of the pending request, so the test decides when the answer arrives.
  let givePrices: ((prices: { roomStays: [] }) => void) | undefined;
  const getPrices = jest
    .spyOn(bookingService, 'getSummaryRetrieve')
    .mockReturnValue(new Promise((resolve) => (givePrices = resolve)));
  await open({ hotelId: '34374', isAvailable: true });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Select Room' })).toBeEnabled());
  // An answer without any stay outranks the price from the list: the button for rooms gives way to
  // the calendar link.
  await act(async () => givePrices?.({ roomStays: [] }));
  expect(await screen.findByText('No Availability')).toBeOnTheScreen();
  expect(screen.getByTestId(TEST_IDS.sticky_footer_price_calendar_link)).toBeOnTheScreen();
  getPrices.mockRestore();
});

// The failure may count as no availability for this visit, but must not be kept: after the trouble
// ends, leaving and opening the page again has to bring the price.
test('a hotel that answers like a system that is down has no rooms, until the next visit asks it again', async () => {
  await renderApp();
  await makeTrouble(company, { path: '/ZORServices/hotel/availability/summaryRetrieve', kind: 'serviceError' });
  await open({ hotelId: '34374' });
  expect(await screen.findByText('No Availability')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Price Calendar' })).toBeOnTheScreen();
  await endTrouble(company);
  await goBack();
  await open({ hotelId: '34374' });
  expect(await screen.findByText('USD/Night')).toBeOnTheScreen();
});

/** The rooms, which the guest looks at in between, tell of their own. */
const list = (type: string) =>
  events.filter(
    ({ eventType, page }) => eventType === type && getIn(page, 'Alldata', 'pageTitle') === Screens.PropertyOverview,
  );
/**
 * The part of a scroll event that is compared, for one depth in percent.
 */
const depth = (percentage: number) => ({ scroll: { percentage, property: CALVENLY } });

test('without a network a linked hotel is not a missing one', async () => {
  await renderApp();
  const search = jest.spyOn(bookingService, 'getPropertySearch').mockRejectedValue(new Error('No connection'));
  await act(async () => onlineManager.setOnline(false));
  await open({ hotelId: '96804' });
  expect(await screen.findByRole('button', { name: 'Retry' })).toBeOnTheScreen();
  expect(screen.queryByText("We can't find this hotel")).toBeNull();
  // Restored before the network returns, since a request that resumes against the spy would be
  // rejected again. The name then has to arrive without a press on Retry.
  search.mockRestore();
  await act(async () => onlineManager.setOnline(true));
  await waitFor(() => expect(getSelected()?.hotelName).toBeTruthy());
});

test('the price calendar is that of the hotel, however early it opens', async () => {
  await renderApp();
  await select({ hotelCode: '34374', hotelName: CALVENLY });
  const search = jest.spyOn(bookingService, 'getPropertySearch').mockReturnValue(new Promise(() => undefined));
  // A stay without rooms makes the footer offer the calendar while the hotel's own record is still
  // pending.
  const full = { basicPropertyInfo: { hotelCode: '37502', availabilityStatus: 'UnAvailable' }, roomRates: [] };
  const prices = jest.spyOn(bookingService, 'getSummaryRetrieve').mockResolvedValue({ roomStays: [full] } as never);
  await open({ hotelId: '37502' });
  await fireEventAsync.press(await screen.findByRole('button', { name: 'Price Calendar' }));
  // The former hotel's name must be gone as well: only the code is known this early.
  expect(getSelected()).toEqual({ hotelCode: '37502' });
  search.mockRestore();
  prices.mockRestore();
});

test('a visit, its notice and each depth that the guest comes to are told once', async () => {
  await renderApp();
  await open({ hotelId: '34374', isAvailable: true });
  await screen.findByTestId(PropertyOverviewIds.propertySectionLink('policies'));
  await waitFor(() => expect(list('propertyInfo')).toHaveLength(1));
  expect(list('propertyInfo')).toMatchObject([
    { propertyInfo: { propertyId: '34374', city: 'Orlando', noRoomsAvailable: false } },
  ]);
  // Looking at the rooms and returning belongs to the same visit, so no second propertyInfo event
  // may follow.
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  await goBack();

  // With 1500 of content and 500 visible, 1000 is the very end. The steps to 100 and 900 go back
  // up and must not report a depth again.
  for (const y of [0, 520, 100, 1000, 900]) {
    const contentSize = { height: 1500 };
    const nativeEvent = { contentOffset: { y }, contentSize, layoutMeasurement: { height: 500 } };
    // oxlint-disable-next-line no-await-in-loop
    await fireEventAsync.scroll(screen.getByText(CALVENLY), { nativeEvent });
  }
  // Matching an array also compares its length, so these four depths must come in this order with
  // no repeats.
  await waitFor(() => expect(list('scroll')).toMatchObject([25, 50, 75, 90].map(depth)));
  expect(list('propertyInfo')).toHaveLength(1);
  expect(list('alert')).toHaveLength(1);
});
