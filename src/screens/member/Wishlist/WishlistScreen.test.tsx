/*
 * Renders the wishlist screen inside a real stack navigator, signed in to the mock company as a
 * member whose wishlist holds four hotels, and checks what the cards show as hearts, requests and
 * the session change. The count in the heading tells which hotels are listed, and a card's opacity
 * tells whether its heart has been taken away. The company, the store, the query client and the
 * navigation ref are shared by the tests, so each test starts with a reset of the company and ends
 * with a logout. Failures are staged either at the company, by path, or by spying on a service
 * method.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEventAsync, screen, within } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';

import { logout } from '@/auth/session/session';
import { makeTokens, storeSession } from '@/auth/testing/tokens';
import { PropertyCardIds } from '@/components/PropertyCard/PropertyCardIds';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { setPropertyDates } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { renderComponent } from '../../../../jest/renderComponent';
import { signInAs } from '../../../../jest/signInAs';
import { WishlistIds } from './WishlistIds';
import { WishlistScreen } from './WishlistScreen';

const company = connectToCompany();
const Stack = createNativeStackNavigator();

/** Lets requests end: those of hearts, and those for the photos on the cards. */
const settle = (milliseconds = 100) => act(async () => new Promise((resolve) => setTimeout(resolve, milliseconds)));

/**
 * The second route draws nothing. It gives a pressed card somewhere to go, and lets the wishlist
 * lose and regain focus without the real hotel screen.
 */
const open = () =>
  renderComponent(
    <NavigationContainer ref={rootNavigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={WishlistScreen} name={Screens.WishlistMain} />
        <Stack.Screen name={Screens.PropertyOverview}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

/**
 * Waits for the full count before settling, so that a test begins with all four cards drawn and
 * with time given for their first requests to end.
 */
const openAsGreta = async () => {
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText('4 Hotels');
  await settle();
};

const cards = () => screen.getAllByTestId(WishlistIds.propertyCard);
/**
 * Despite the `!`, the result is undefined when no card has such a button, and one test relies on
 * that. With no cards at all, `cards` throws instead.
 */
const findCard = (name: RegExp) => cards().find((card) => within(card).queryByRole('button', { name }))!;
const isPale = (name: RegExp) => StyleSheet.flatten<ViewStyle>(findCard(name).props.style).opacity === 0.5;
/**
 * Searches within one card, because the same test id is looked up on whichever card is named.
 */
const pressHeart = async (name: RegExp) =>
  fireEventAsync.press(within(findCard(name)).getByTestId(PropertyCardIds.wishlistIcon));
/**
 * The wishlist stays mounted under the pushed screen, so going back runs its focus effect again:
 * the set of changed hotels is emptied and the favourites are retried. A fresh render would not
 * test that.
 */
const leaveAndReturn = async () => {
  await act(async () => rootNavigationRef.navigate(Screens.PropertyOverview, { isAvailable: true }));
  await act(async () => rootNavigationRef.goBack());
};

// Tests change hearts at the company, and the expected counts hold only from its starting state.
// Events are caught by the spy, which also lets a test read them.
beforeEach(async () => {
  await company.request('/mock/reset', { method: 'POST' });
  jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  jest.spyOn(console, 'info').mockImplementation();
});
// Mocks go first, so that the logout runs against the real services even after a test that made
// one of them fail. It is wrapped in `act` because signing out changes state that a mounted screen
// reads.
afterEach(async () => {
  jest.restoreAllMocks();
  await act(logout);
});
afterAll(() => queryClient.clear());

// Presses one heart three times: taken away, put back, taken away. The count stays at 4
// throughout, and falls to 3 once the screen regains focus and the list follows the favourites
// again.
test('a heart taken away leaves its card, to be put back, until the wishlist is opened again', async () => {
  await openAsGreta();
  for (const pale of [true, false, true]) {
    /* oxlint-disable no-await-in-loop */
    await pressHeart(/^Somnara/);
    // A press on a heart whose change is still pending is ignored, so without this pause the next
    // round's press could be lost.
    await settle();
    /* oxlint-enable no-await-in-loop */
    screen.getByText('4 Hotels');
    // The second hotel is checked too, to show that a change of one heart leaves the look of
    // another card alone.
    expect([/^Somnara/, /^Orvo 9/].map(isPale)).toEqual([pale, false]);
  }
  // The type names what the press does: 'removeIcon' for a heart that is set, 'iconClick' for one
  // that had been taken away.
  const events = jest.mocked(experiencePlatform.sendEvent).mock.calls.map(([{ eventType }]) => eventType);
  expect(events).toEqual(['removeIcon', 'iconClick', 'removeIcon']);
  await leaveAndReturn();
  screen.getByText('3 Hotels');
  // Only a lookup among the remaining three cards can give undefined here.
  expect(findCard(/^Somnara/)).toBeUndefined();
});

test('a change that can’t be stored is undone on its card', async () => {
  await openAsGreta();
  await pressHeart(/^Somnara/);
  await settle();
  // Comes after the first press has settled, so that the first hotel's removal is stored and the
  // two presses that follow are the ones that fail.
  jest.spyOn(loyaltyService, 'postFavoriteHotel').mockRejectedValue(new Error('no'));
  await pressHeart(/^Somnara/);
  await pressHeart(/^Orvo 9/);
  // Both presses show at once, before any answer: the first hotel's heart is back and the second's
  // is gone.
  expect([/^Somnara/, /^Orvo 9/].map(isPale)).toEqual([false, true]);
  await settle(3200); // two more tries
  // Each card returns to what was last stored: the first hotel pale, the second not. The first is
  // still an unfavorited, changed hotel, so the kept list applies and the count remains 4.
  expect([/^Somnara/, /^Orvo 9/].map(isPale)).toEqual([true, false]);
  screen.getByText('4 Hotels');
});

test.each([
  ['the favourites', '/ZORServices/loyalty/V4/member/preferences'],
  ['their hotels', '/TQRServices/services/search/property/search'],
])('an outage of %s is not an empty wishlist', async (_name, path) => {
  jest.spyOn(console, 'error').mockImplementation();
  // Set before the sign-in, so that the first load already meets the outage.
  await makeTrouble(company, { path, kind: 'serviceError' });
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText("We couldn't load your wishlist");
  // The trouble has to end before the press on Retry, or the new load would fail as well.
  await endTrouble(company);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('4 Hotels')).toBeOnTheScreen();
  await settle();
});

test('a hotel that hangs does not hide the others', async () => {
  // Taken before the spy replaces it on the service, so that the mock can pass calls on to the
  // real method.
  const { getPropertySearch } = bookingService;
  // The first search gets a promise that never settles, since a value set for one call wins over
  // the implementation; later searches go through. One hotel of four hangs, and 3 are shown.
  jest
    .spyOn(bookingService, 'getPropertySearch')
    .mockImplementation(getPropertySearch)
    .mockReturnValueOnce(new Promise(() => undefined));
  await signInAs(company, 'greta@guests.example');
  await open();
  expect(await screen.findByText('3 Hotels')).toBeOnTheScreen();
  await settle();
});

test('a hotel that could not be loaded joins the others when the wishlist is opened again', async () => {
  const { getPropertySearch } = bookingService;
  const search = jest.spyOn(bookingService, 'getPropertySearch').mockRejectedValueOnce(new Error('no'));
  // Whichever hotel was searched first goes on failing: its id is read from the first recorded
  // call. Without this a retry of that hotel would succeed and the count would reach 4 too early.
  search.mockImplementation(async (request) => {
    if (request.propertyId === search.mock.calls[0]![0].propertyId) throw new Error('no');
    return getPropertySearch(request);
  });
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText('3 Hotels');
  await leaveAndReturn();
  screen.getByText('3 Hotels');
  // Until here any search for the failing hotel is refused, so the fourth card can come only from
  // a search made after the mock is gone.
  search.mockRestore();
  expect(await screen.findByText('4 Hotels')).toBeOnTheScreen();
  await settle();
});

test('the hotels stay while an expired token is renewed, and go with the member', async () => {
  await openAsGreta();
  const { membership_number: number = '' } = store.getState().auth.user ?? {};
  // The new tokens carry the same membership number, so the screen keeps its key and its state
  // while the expired one is replaced.
  await act(async () => storeSession(makeTokens(number, -1)));
  screen.getByText('4 Hotels');
  await act(logout);
  screen.getByRole('button', { name: 'Sign In' });
  // The Sign In button alone would not prove that the former member's hotels are gone.
  expect(screen.queryByTestId(WishlistIds.propertyCard)).toBeNull();
});

test('a hotel opens for the dates of the search, not those of the hotel before', async () => {
  await openAsGreta();
  // Stands for dates left behind by a hotel opened earlier; the press on a card must clear them,
  // which the null at the end of the test confirms.
  store.dispatch(setPropertyDates({ startDate: '2027-03-01', endDate: '2027-03-02', specialRateType: 'AAA' }));
  await fireEventAsync.press(screen.getByRole('button', { name: /^Orvo 9/ }));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.PropertyOverview,
    params: { isAvailable: true },
  });
  const { selectedProperty, propertyDates } = store.getState().booking;
  expect([selectedProperty?.hotelName, propertyDates]).toEqual([expect.stringContaining('Orvo 9'), null]);
});
