/*
 * Checks when the Book Now button can be pressed, against the real store, session and queries with
 * a simulated company behind them. A small page puts the button beside the subscription summary
 * and the enrolment consent, whose state decides about it too. Each test opens that page with a
 * rate and then reads the button's disabled state through canBook. Store and query cache are
 * shared between tests, so what one leaves behind has to be cleared.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { clearSession, logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { queryClient } from '@/store/queryClient';
import {
  setAdditionalGuestsCount,
  setSelectedProperty,
  setSelectedRoomAndRate,
  updateAdditionalGuest,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../../jest/makeTrouble';
import { offerStay } from '../../../../../jest/offerStay';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { EnrollmentConsent } from '../consents/EnrollmentConsent';
import { CorviaSummary } from '../rewards/CorviaSummary';
import { useBookingGuest } from '../useBookingGuest';
import { BookNowButton } from './BookNowButton';

const company = connectToCompany();

/**
 * Card, form validity and payment type are fixed to valid values, so a disabled button has its
 * reason elsewhere: in the rate, the guests, the session or the navigation.
 */
function Booking() {
  const guest = useBookingGuest();
  return (
    <>
      <CorviaSummary {...guest} />
      <EnrollmentConsent isInstantHold={false} isSignedIn={guest.isSignedIn} />
      <BookNowButton ccToken="card" isFormValid onPress={jest.fn()} paymentMethodType="creditCard" />
    </>
  );
}

/**
 * The store is filled before rendering, so the page starts with its rate, country and accepted
 * terms. The payment screen is registered as well, as one test navigates there and back.
 */
async function open(rate: Partial<SelectedRate>, country = 'US') {
  store.dispatch(setSelectedProperty({ hotelCode: '87041', brand: 'BU' }));
  const room = { roomName: 'King' } as SelectedRoom;
  store.dispatch(
    setSelectedRoomAndRate({ room, rate: { currencyCode: 'USD', ...rate } as SelectedRate, stay: offerStay() }),
  );
  store.dispatch(updateGuestInformation({ country, termsOfUse: true }));
  await renderScreen(Booking, Screens.Booking, undefined, [Screens.PaymentMethod]);
}

/**
 * Throws if there is no button, so a missing one isn't taken for a disabled one.
 */
const canBook = () => !screen.getByRole('button', { name: 'Book Now' }).props.accessibilityState?.disabled;

afterEach(async () => {
  // Unmounting comes first, so that logging out and clearing the queries don't set a mounted page
  // to work again.
  await cleanupAsync();
  await endTrouble(company);
  await logout();
  queryClient.clear();
});

// Only the Canadian guest at an enrolling rate has to tick the box first; the American at the same
// rate isn't shown it at all.
test.each([
  ['US', false, 'Zandoro Rewards Member (Optional)', true],
  ['CA', false, 'Zandoro Rewards Member (Optional)', true],
  ['US', true, null, true],
  ['CA', true, 'Zandoro Rewards Member (Required for This Rate)', false],
])(
  'a guest from %s, at a rate that enrols: %p, is asked %j',
  async (country, autoEnrollmentIndicator, title, isFree) => {
    await open({ ratePlanCode: 'SZR1', autoEnrollmentIndicator }, country);
    // A missing title becomes null, to compare with the row that expects none.
    expect(screen.queryByText(/^Zandoro Rewards Member/)?.props.children ?? null).toBe(title);
    expect(canBook()).toBe(isFree);
    if (isFree) return;
    await fireEventAsync.press(screen.getByRole('checkbox', { name: /^Enroll in/ }));
    expect(canBook()).toBe(true);
  },
);

test.each([
  ['/graphql/execute.json/zandoro/zr-corvia-subscription-amount', /^We couldn't load the price/],
  ['/ZORServices/loyalty/V4/member/profile', /^We couldn't find out whether you have/],
])('nobody subscribes while %s fails', async (path, reason) => {
  jest.spyOn(console, 'error').mockImplementation();
  // Set up before signing in and opening, so the first request to this path already fails.
  await makeTrouble(company, { path, kind: 'httpError' });
  await signInAs(company, 'greta@guests.example');
  await open({ ratePlanCode: 'SZR1C' });
  await waitFor(() => expect(screen.getByText(reason)).toBeVisible());
  expect(canBook()).toBe(false);
  // The trouble has to end before Retry is pressed, or the second attempt would fail like the
  // first.
  await endTrouble(company);
  await fireEventAsync.press(screen.getByText('Retry'));
  await screen.findByText('$95.00 USD');
  expect(canBook()).toBe(true);
});

test('a second guest has a first and a last name', async () => {
  await open({ ratePlanCode: 'RROD' });
  await act(async () => store.dispatch(setAdditionalGuestsCount(1)));
  // The same guest is updated twice: a first name alone keeps the button disabled, and adding the
  // last name frees it.
  for (const [lastName, isNamed] of [
    ['', false],
    ['King', true],
  ] as const) {
    // oxlint-disable-next-line no-await-in-loop
    await act(async () => store.dispatch(updateAdditionalGuest({ index: 0, firstName: 'Ada', lastName })));
    expect(canBook()).toBe(isNamed);
  }
  // The count lives in the shared store and would otherwise ask the following tests for a second
  // guest too.
  store.dispatch(setAdditionalGuestsCount(0));
});

test('what was pressed twice on the page before orders nothing', async () => {
  await open({ ratePlanCode: 'RROD' });
  expect(canBook()).toBe(true);
  await act(async () => rootNavigationRef.navigate(Screens.PaymentMethod));
  await act(async () => rootNavigationRef.goBack());
  // Straight after coming back the button is still disabled, so a second press meant for the
  // previous page has no effect; it becomes free shortly afterwards.
  expect(canBook()).toBe(false);
  await waitFor(() => expect(canBook()).toBe(true));
});

test('whose session ends on the way signs in again before booking a rate of the subscription', async () => {
  await signInAs(company, 'greta@guests.example');
  await open({ ratePlanCode: 'SZR1C' });
  // Waits until the member can book, so that the disabled button below is due to the ended session
  // and not to loading.
  await waitFor(() => expect(canBook()).toBe(true));
  await act(() => clearSession());
  expect(screen.getByText(/^Please sign in to book this rate/)).toBeVisible();
  expect(canBook()).toBe(false);
});
