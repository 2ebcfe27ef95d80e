/*
 * Drives the payment screen with a fake web page in place of the wallet and a simulated company
 * server behind it. Helpers read the address the page was given, post messages as the page would,
 * and look up the saved card and the booking's card in the store. The tests cover both ways in,
 * from the account and from a booking, and what happens when the wallet's token fails, comes late
 * or belongs to another member. Time is faked, so the waits are steps of a clock that moves only
 * when told.
 */
import { act, cleanupAsync, fireEventAsync, screen } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { Screens } from '@/navigation/screens';
import { setPaymentMethodDisplay, setSelectedRate } from '@/store/slices/bookingSlice';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';
import type { SelectedRate } from '@/store/types/selection';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { webPage } from '../../../../jest/FakeWebView';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { PaymentMethodScreen } from './PaymentMethodScreen';

jest.mock('@/platform/webView/WebView', () => ({
  WebView:
    jest.requireActual<typeof import('../../../../jest/FakeWebView')>('../../../../jest/FakeWebView').FakeWebView,
}));

const company = connectToCompany();
const path = '/ZORServices/loyalty/V4/member/mycheckWidgetToken';
/**
 * The async variant lets promises settle between timers, and act applies the state updates they
 * cause.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const getAddress = () => (webPage.props?.source as { uri: string } | undefined)?.uri;
/**
 * The message carries the page's current address as its origin, as a real web view's event does.
 */
const say = (type: string, payload: unknown) =>
  act(async () =>
    webPage.props.onMessage?.({ nativeEvent: { url: getAddress() ?? '', data: JSON.stringify({ type, payload }) } }),
  );
const visa = { cc_token: 'token-1', last4Digits: '4242', issuerFull: 'visa' };
const amex = { cc_token: 'token-2', last4Digits: '0005', issuerFull: 'amex' };
const pay = (ccToken: string) =>
  store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken, lastDigits: '4242' }));
const getPaying = () => store.getState().booking.paymentMethodDisplay?.ccToken;
const getSaved = () => store.getState().payment.savedCard?.lastDigits;

/**
 * The short wait lets the first requests and renders finish before a test looks at the page.
 */
async function open(fromBooking: boolean) {
  await renderScreen(PaymentMethodScreen, Screens.PaymentMethod, { fromBooking }, [Screens.Booking]);
  await wait(100);
}

beforeEach(async () => {
  // Microtasks and nextTick stay real so that promises resolve without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['Date', 'queueMicrotask', 'nextTick'] });
  await signInAs(company, 'greta@guests.example');
  // The fake page is one object shared by all the tests, so the last test's address would
  // otherwise still be there.
  Object.assign(webPage, { props: undefined });
});

afterEach(async () => {
  // Real timers return first, so the asynchronous cleanup below can't hang on a clock that nobody
  // moves.
  jest.useRealTimers();
  await endTrouble(company);
  await act(() => logout());
  queryClient.clear();
});

test('the account shows at once what the wallet holds, and a booking loses no card but the one that was removed', async () => {
  // The booking pays with token-1 throughout. Saving or removing token-2 must leave it alone;
  // removing token-1 must clear it.
  pay('token-1');
  await open(false);
  await say('paymentMethod', amex);
  expect([getSaved(), getPaying()]).toEqual(['0005', 'token-1']);
  await fireEventAsync.press(screen.getByText('Update'));
  await say('cardRemoved', 'token-2');
  await say('paymentMethod', visa);
  expect([getSaved(), getPaying()]).toEqual(['4242', 'token-1']);
  await say('cardRemoved', 'token-1');
  await say('paymentMethod', null);
  expect([getSaved(), getPaying()]).toEqual([undefined, undefined]);
  expect(screen.getByRole('button', { name: 'Update' })).toBeDisabled();
});

test('a company’s account and the number of its order are there after coming back', async () => {
  await open(true);
  await fireEventAsync.press(screen.getByRole('radio', { name: /Zandoro Direct/ }));
  await fireEventAsync.changeText(screen.getByLabelText(/^Zandoro Direct Number/), 'ZD123456');
  await fireEventAsync.changeText(screen.getByLabelText(/^PO Number/), 'PO-7');
  await fireEventAsync.press(screen.getByText('Update'));
  // Unmounting drops all component state, so the number can reappear only if it was kept
  // elsewhere.
  await cleanupAsync();
  await open(true);
  expect(screen.getByLabelText(/^PO Number/).props.value).toBe('PO-7');
});

test("the account never shows a member nobody's wallet, in which a card would be lost; whoever pays may use it", async () => {
  // The same failure of the token request has two outcomes: a booking falls back to the checkout
  // page, the account shows an error with a retry.
  await makeTrouble(company, { path, kind: 'httpError' });
  await open(true);
  await wait(10_000);
  expect(getAddress()).toContain('view=checkout');
  await cleanupAsync();
  await open(false);
  await wait(10_000);
  expect(screen.getByText("Your cards couldn't be loaded")).toBeOnTheScreen();
  await endTrouble(company);
  await fireEventAsync.press(screen.getByText('Retry'));
  await wait(100);
  expect(getAddress()).toContain('refresh_token=wallet-');
});

test('the next member finds no wallet, card or account but their own, though nothing was drawn between them', async () => {
  await open(true);
  await fireEventAsync.press(screen.getByRole('radio', { name: /Zandoro Direct/ }));
  await fireEventAsync.changeText(screen.getByLabelText(/^Zandoro Direct Number/), 'ZD123456');
  await fireEventAsync.press(screen.getByRole('radio', { name: /Credit/ }));
  await wait(100);
  const last = getAddress();
  await say('paymentMethod', visa);
  expect(screen.getByRole('button', { name: 'Update' })).toBeEnabled();
  // The second member signs in without a logout and without the screen being closed, so nothing
  // but the change of member can clear the first one's entries.
  await signInAs(company, 'pavel@guests.example');
  await wait(100);
  expect(getAddress()).toContain('refresh_token=wallet-');
  expect(getAddress()).not.toBe(last);
  expect(screen.getByRole('button', { name: 'Update' })).toBeDisabled();
  await fireEventAsync.press(screen.getByRole('radio', { name: /Zandoro Direct/ }));
  expect(screen.queryByDisplayValue('ZD123456')).toBeNull();
});

test('who pays may type a card after a few seconds, and a late token leaves it alone', async () => {
  await makeTrouble(company, { path, kind: 'slow', delayMs: 20_000 });
  store.dispatch(setSelectedRate({ totalAmountAfterTax: 112, currencyCode: 'USD' } as SelectedRate));
  await open(true);
  // With the 100 ms from open, this is 4.1 seconds in, still without an address. One more second
  // brings the checkout page, so the fallback falls between 4.1 and 5.1 seconds.
  await wait(4000);
  expect(getAddress()).toBeUndefined();
  await wait(1000);
  const address = getAddress();
  expect(address).toContain('view=checkout');
  expect(address).toContain('amount=112.00&currency=USD');
  // The token arrives during this wait, after its 20 seconds. A changed address would reload the
  // page and lose a half-typed card.
  await wait(20_000);
  expect(getAddress()).toBe(address);
});
