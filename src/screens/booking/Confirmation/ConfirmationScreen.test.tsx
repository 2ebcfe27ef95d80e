/*
 * Exercises the confirmation screen with the parameters of a cancellation. Each test opens it
 * through openCanceled with a variation of one card, then checks the texts shown or the route and
 * booking state that a press leads to. The route is read from the root navigation ref and the
 * booking from the real store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { NavigationIds } from '@/components/GlobalHeader/NavigationIds';
import type { CancellationConfirmationCard } from '@/navigation/bookingParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { getInitialDates } from '@/store/slices/bookingDates';
import { store } from '@/store/store';

import { renderScreen } from '../../../../jest/renderScreen';
import { ConfirmationScreen } from './ConfirmationScreen';

/**
 * The spaces around the hotel code are deliberate: the booking is expected to hold 06929 without
 * them. Dates in 2099 keep the stay ahead of today.
 */
const card: CancellationConfirmationCard = {
  propertyName: 'Zandoro Pier',
  propertyAddress: '1 Pier, Orlando, FL',
  dateRange: { checkInDate: '2099-03-07', checkOutDate: '2099-03-09' },
  adults: 2,
  children: 1,
  guestEmail: 'greta@guests.example',
  guestPhone: '4075550142',
  guestFirstName: 'Greta',
  guestLastName: 'Oduya',
  isInstantHold: false,
  propertyCode: ' 06929 ',
  brandId: 'TV',
  cancellationConfirmationNumber: 'C-9',
  cancelledAt: '3/1/2027 9:30 AM',
};

/**
 * The changes are spread last, so a test names just the fields in which its card differs.
 */
const openCanceled = (changes: Partial<CancellationConfirmationCard> = {}) =>
  renderScreen(
    ConfirmationScreen,
    Screens.Confirmation,
    { cancellationConfirmation: { confirmationCode: '7', card: { ...card, ...changes } } },
    [Screens.Tabs, Screens.Rooms, Screens.SearchFocus, Screens.CancellationPolicy],
  );

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getRoute = () => rootNavigationRef.getCurrentRoute();

test('a canceled stay names its numbers, and how the guest is reached', async () => {
  await openCanceled();
  for (const text of ['Mar 7', 'greta@guests.example', 'C-9', '3/1/2027 9:30 AM']) screen.getByText(text);
  // The card has a phone number too, so this shows that the kind of stay decides which contact
  // appears.
  expect(screen.queryByText('+1 407 555 0142')).toBeNull();
});

test('a room that was only held was held for a telephone number', async () => {
  await openCanceled({ isInstantHold: true });
  screen.getByText('+1 407 555 0142');
  expect(screen.queryByText('greta@guests.example')).toBeNull();
});

test('nothing leads back to the stay: the way back ends at home', async () => {
  await openCanceled();
  // Stands in for any way back to an earlier page: the reset to the rooms is expected to end at
  // the tabs, as the one route left.
  act(() => rootNavigationRef.resetRoot({ index: 0, routes: [{ name: Screens.Rooms }] }));
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Tabs));
  expect(rootNavigationRef.getRootState()?.routes).toHaveLength(1);
});

test('so does its button', async () => {
  await openCanceled();
  fireEvent.press(screen.getByTestId(NavigationIds.closeButton));
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Tabs));
});

// A null in the last column means that the stay's own dates can't be used again, and the initial
// ones are expected instead.
test.each([
  ['a coming stay', {}, { startDate: '2099-03-07', endDate: '2099-03-09' }],
  ['a stay that should have begun', { dateRange: { checkInDate: '2020-03-07', checkOutDate: '2020-03-09' } }, null],
  ['a stay without dates', { dateRange: {} }, null],
])('another room after %s', async (_name, changes, dates) => {
  await openCanceled(changes);
  press('Book Another Room');
  expect(getRoute()?.name).toBe(Screens.Rooms);
  expect(store.getState().booking).toMatchObject({
    selectedProperty: { hotelCode: '06929', hotelName: 'Zandoro Pier' },
    adults: 2,
    children: 1,
    ...(dates ?? getInitialDates()),
  });
});

// The rooms of a hotel can't be opened without its code, so the same button leads to the search.
test('without the hotel’s code the guest looks for another hotel', async () => {
  await openCanceled({ propertyCode: '' });
  press('Book Another Room');
  expect(getRoute()?.name).toBe(Screens.SearchFocus);
});
