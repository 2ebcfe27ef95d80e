import { renderApp } from '../../../../jest/renderApp';

import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import {
  beginRoomsSearchEdit,
  discardBookingModificationState,
  setAdults,
  setBookWithPoints,
  setBringingPets,
  setChildren,
  setCoupon,
  setDestination,
  setEndDate,
  setRoomCount,
  setSpecialRate,
  setSpecialRateType,
  setStartDate,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { signInAs } from '../../../../jest/signInAs';
import { createCompany } from '../../../../mock-server/app';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

// What the results do is theirs to test.
jest.mock('@/screens/search/SearchResults/SearchResultsScreen', () => ({ SearchResultsScreen: () => null }));

const lisbon = { description: 'Lisbon, Portugal', mainText: 'Lisbon', secondaryText: 'Portugal' };

const readField = (id: string) => screen.getByTestId(id);
/** Doesn't wait for what the press begins: that may be a question to the guest. */
const press = (id: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(id));
  });
const getRoute = () => rootNavigationRef.getCurrentRoute();
const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => actions.forEach((action) => store.dispatch(action)));
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent');
const findSearches = () =>
  sendEvent.mock.calls.map(([event]) => event.searchSubmit).filter((search) => search !== undefined);

beforeEach(async () => {
  store.dispatch(discardBookingModificationState());
  jest.clearAllMocks();
  await renderApp();
  await act(async () => rootNavigationRef.navigate(Screens.Tabs, { screen: Screens.Book }));
  await screen.findByTestId(BookIds.searchButton);
});

test('the form tells the whole search, and the button sends exactly that', async () => {
  expect(readField(BookIds.searchButton)).toBeDisabled();
  await dispatch(
    setDestination(lisbon),
    setStartDate('2030-12-17'),
    setEndDate('2030-12-20'),
    setRoomCount(2),
    setAdults(3),
    setChildren(1),
    setBringingPets(true),
    setSpecialRate('Corporate Code'),
    setSpecialRateType('corporate-code'),
    setCoupon('1000037915'),
  );
  expect(readField(BookIds.whereToText)).toHaveTextContent('Lisbon, Portugal');
  expect(readField(BookIds.datesLabel)).toHaveTextContent('DatesTue, Dec 17 - Fri, Dec 20 | 3 Nights');
  expect(readField(BookIds.partyCompositionLabel)).toHaveTextContent(/2 Rooms, 4 Guests, Pets$/);
  expect(readField(BookIds.specialRatesLabel)).toHaveTextContent(/Corporate Code \(1000037915\)$/);

  await press(BookIds.searchButton);
  expect(getRoute()).toMatchObject({ name: Screens.SearchResults, params: { searchTerm: 'Lisbon, Portugal' } });
  expect(findSearches()).toEqual([
    expect.objectContaining({
      tabName: 'hotels',
      destination: 'Lisbon, Portugal',
      checkIn: 'December 17th, 2030',
      checkOut: 'December 20th, 2030',
      nights: 3,
      rooms: 2,
      totalGuests: 4,
      specialRate: true,
      specialRateType: 'corporate-code',
      specialRateCode: '1000037915',
      bookWithPoints: false,
    }),
  ]);
});

test('two presses in one instant search once, and the button works again afterwards', async () => {
  await dispatch(setDestination(lisbon));
  const button = readField(BookIds.searchButton);
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(findSearches()).toHaveLength(1);
  await act(async () => rootNavigationRef.goBack());
  expect(readField(BookIds.searchButton)).toBeEnabled();
});

test.each([
  ['Book with points', { roomCount: 1, bookWithPoints: true }],
  ['Book 3 rooms', { roomCount: 3, bookWithPoints: false }],
])('points pay for one room: "%s" changes the search, the next press starts it', async (answer, expected) => {
  await dispatch(setDestination(lisbon), setRoomCount(3), setBookWithPoints(true));
  await press(BookIds.searchButton);
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => buttons?.find(({ text }) => text === answer)?.onPress?.());
  expect(store.getState().booking).toMatchObject(expected);
  expect(getRoute()?.name).toBe('hotels');
  await press(BookIds.searchButton);
  expect(getRoute()?.name).toBe(Screens.SearchResults);
});

test('another alert in place of the question leaves the search button in use', async () => {
  await dispatch(setDestination(lisbon), setRoomCount(3), setBookWithPoints(true));
  await press(BookIds.searchButton);
  expect(readField(BookIds.searchButton)).toBeDisabled();
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[3]?.onDismiss?.());
  expect(readField(BookIds.searchButton)).toBeEnabled();
});

test.each([
  ['the same hotel', ' SEASIDE inn ', Screens.Rooms, 'Lisbon, Portugal'],
  ['another place', 'Porto', Screens.SearchResults, 'Porto'],
])('an edit from the rooms, then %s', async (_, description, route, searched) => {
  await dispatch(
    setDestination(lisbon),
    beginRoomsSearchEdit({ propertyDestinationDescription: 'Seaside Inn' }),
    setAdults(2),
    setDestination({ ...lisbon, description }),
  );
  expect(readField(BookIds.searchButton)).toHaveTextContent('Update');
  await press(BookIds.searchButton);
  expect(getRoute()).toMatchObject({ name: route, params: { focusHeader: true } });
  const { destination, adults, roomsSearchEdit } = store.getState().booking;
  expect([destination.description, adults, roomsSearchEdit]).toEqual([searched, 2, null]);
});

test('members read how many points they have, and never 0 while nobody knows', async () => {
  onlineManager.setOnline(false);
  await signInAs(createCompany(), 'greta@guests.example');
  expect(screen.queryByText(/^You have/)).not.toBeOnTheScreen();
  await act(async () => onlineManager.setOnline(true));
  expect(await screen.findByText('You have 26,400 points.')).toBeOnTheScreen();
});
