import { act, renderHookAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { logout } from '@/auth/session/session';
import { useAuthState } from '@/auth/useAuthState';
import { useChooseCard } from '@/booking/payment/useChooseCard';
import { useAppSelector } from '@/store/hooks';
import {
  clearPaymentMethodDisplay,
  selectPaymentMethodDisplay,
  setPaymentMethodDisplay,
} from '@/store/slices/bookingSlice';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../../jest/makeTrouble';
import { webPage } from '../../../../../jest/FakeWebView';
import { Providers, renderComponent } from '../../../../../jest/renderComponent';
import { signInAs } from '../../../../../jest/signInAs';
import { useSavedPaymentOnBooking } from './useSavedPaymentOnBooking';

jest.mock('@/platform/webView/WebView', () => ({
  WebView: jest.requireActual<typeof import('../../../../../jest/FakeWebView')>('../../../../../jest/FakeWebView')
    .FakeWebView,
}));

function Booking({ isInstantHold }: { isInstantHold?: boolean }) {
  const { savedPaymentLoading, HiddenWalletWebView } = useSavedPaymentOnBooking(
    useAuthState().isAuthenticated,
    isInstantHold,
  );
  const method = useAppSelector(selectPaymentMethodDisplay);
  return (
    <>
      {HiddenWalletWebView}
      <Text>{savedPaymentLoading ? 'loading' : (method?.lastDigits ?? method?.directBillAccountNumber ?? 'none')}</Text>
      {HiddenWalletWebView && <Text>wallet</Text>}
    </>
  );
}

const company = connectToCompany();
const getAddress = () => (webPage.props.source as { uri: string }).uri;
const say = (type: string, payload?: unknown, url = getAddress()) =>
  act(async () => webPage.props.onMessage?.({ nativeEvent: { url, data: JSON.stringify({ type, payload }) } }));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const visa = { cc_token: 'token-1', last4Digits: '4242', issuerFull: 'visa' };

async function open(props = {}) {
  jest.useFakeTimers({ doNotFake: ['Date', 'queueMicrotask', 'nextTick'] });
  await signInAs(company, 'greta@guests.example');
  await renderComponent(<Booking {...props} />);
  await wait(100);
}

afterEach(async () => {
  jest.useRealTimers();
  await act(() => logout());
  store.dispatch(clearPaymentMethodDisplay());
});

test("a member's own card pays, and the wallet closes", async () => {
  await open();
  expect(screen.getByText('loading')).toBeOnTheScreen();
  expect(getAddress()).toMatch(/\?view=checkout&locale=en-us&refresh_token=wallet-\w+&amount=0.00&creditCards=visa%2C/);
  await say('paymentMethod', visa, 'https://elsewhere.example/');
  await say('paymentMethod', { ...visa, cc_token: undefined });
  expect(screen.getByText('loading')).toBeOnTheScreen();
  await say('paymentMethod', visa);
  expect(screen.getByText('4242')).toBeOnTheScreen();
  expect(screen.queryByText('wallet')).toBeNull();
  expect(store.getState().payment.savedCard).toEqual({ lastDigits: '4242', cardTypeAsset: 'visa' });
});

test("a guest's card pays too, but its digits aren't kept", async () => {
  const { result } = await renderHookAsync(() => useChooseCard(), { wrapper: Providers });
  act(() => result.current({ ccToken: 'token-1', lastDigits: '4242', cardTypeAsset: 'visa' }));
  expect(store.getState().booking.paymentMethodDisplay).toMatchObject({ ccToken: 'token-1', lastDigits: '4242' });
  expect(store.getState().payment.savedCard).toBeNull();
});

test('an answer that comes after the guest has chosen changes nothing', async () => {
  await open();
  const { onMessage } = webPage.props;
  const url = getAddress();
  const account = { paymentMethodType: 'zandoroDirect', directBillAccountNumber: 'ZD123456', poNumber: '' } as const;
  await act(async () => store.dispatch(setPaymentMethodDisplay(account)));
  const data = JSON.stringify({ type: 'paymentMethod', payload: visa });
  await act(async () => onMessage?.({ nativeEvent: { url, data } }));
  expect(screen.getByText('ZD123456')).toBeOnTheScreen();
  expect(screen.queryByText('wallet')).toBeNull();
});

test('a silent wallet holds the guest up for 5 seconds after it has loaded, and closes after 30', async () => {
  await open();
  await act(async () => webPage.props.onLoadEnd?.());
  await wait(4900);
  expect(screen.getByText('loading')).toBeOnTheScreen();
  await wait(200);
  expect(screen.getByText('none')).toBeOnTheScreen();
  expect(screen.getByText('wallet')).toBeOnTheScreen();
  await wait(25_000);
  expect(screen.queryByText('wallet')).toBeNull();
});

test('a silent token service holds the guest up for 5 seconds, and what comes late still finds the card', async () => {
  const path = '/ZORServices/loyalty/V4/member/mycheckWidgetToken';
  await makeTrouble(company, { path, kind: 'slow', delayMs: 20_000 });
  queryClient.clear();
  await open();
  expect(screen.getByText('loading')).toBeOnTheScreen();
  await wait(5000);
  expect(screen.getByText('none')).toBeOnTheScreen();
  await wait(15_000);
  expect(screen.getByText('wallet')).toBeOnTheScreen();
  expect(screen.getByText('none')).toBeOnTheScreen();
  await say('paymentMethod', visa);
  expect(screen.getByText('4242')).toBeOnTheScreen();
  await endTrouble(company);
});

test('a hold needs no card: the wallet stays closed', async () => {
  await open({ isInstantHold: true });
  expect(screen.getByText('none')).toBeOnTheScreen();
  expect(screen.queryByText('wallet')).toBeNull();
});
