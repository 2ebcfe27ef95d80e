import { getPaymentOnlyInjectedScript } from '@/booking/payment/paymentOnlyScript';

import { writePaymentPageScript } from './paymentPageScript';

const hiddenPage = getPaymentOnlyInjectedScript();
const bookingPage = writePaymentPageScript({ isTablet: false, fromBooking: true });

type Handler = (...details: unknown[]) => void;

/** The wallet inside its page, as far as the scripts know it. */
function openPage(script: string, { hasWallet = true } = {}) {
  const said: { type: string; payload: unknown }[] = [];
  const ownHandler = jest.fn<void, unknown[]>();
  const events: Record<string, Handler> = { ready: ownHandler };
  const wallet = {
    events,
    on: (event: string, handler: Handler) => {
      events[event] = handler;
    },
    setAcceptedCreditCards: jest.fn(),
    getPaymentMethod: jest.fn<Promise<object | null>, []>(async () => null),
    submitCardForm: jest.fn(async () => undefined),
  };
  const inputs = [{ value: '' }, { value: '' }];
  const page = {
    mycheck: hasWallet ? { wallet } : undefined,
    ReactNativeWebView: { postMessage: (text: string) => said.push(JSON.parse(text) as (typeof said)[0]) },
  };
  const document = {
    createElement: () => ({}),
    head: { append: () => undefined },
    querySelector: () => null,
    querySelectorAll: (selector: string) => (selector === 'input' ? inputs : []),
  };
  let redraw: (() => void) | undefined;
  class MutationObserver {
    constructor(onChange: () => void) {
      redraw = onChange;
    }
    observe() {}
  }
  // oxlint-disable-next-line no-implied-eval, no-new-func -- this is how a page gets it
  const run = new Function('window', 'document', 'console', 'MutationObserver', script);
  const load = () => run(page, document, {}, MutationObserver);
  load();
  const listTokens = () =>
    said.filter(({ type }) => type === 'paymentMethod').map(({ payload }) => (payload as { token: string }).token);
  return { said, wallet, ownHandler, inputs, load, listTokens, redraw: () => redraw?.() };
}

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());

test.each([
  ['hidden', hiddenPage, 'Wallet initialization timeout'],
  ['visible', bookingPage, 'Wallet initialization timeout after 21 attempts'],
])('the %s page says after 10.5 seconds that it has no wallet', async (_name, script, payload) => {
  const { said } = openPage(script, { hasWallet: false });
  await wait(10_499);
  expect(said).toEqual([]);
  await wait(60_000);
  expect(said).toEqual([{ type: 'error', payload }]);
});

test('each chosen card is reported once, however often the page says that it has loaded', async () => {
  const { wallet, load, listTokens, redraw } = openPage(bookingPage);
  load();
  wallet.getPaymentMethod.mockResolvedValue({ token: 'first' });
  await wait(30_000);
  wallet.getPaymentMethod.mockResolvedValue({ token: 'second' });
  await wait(30_000);
  expect(listTokens()).toEqual(['first', 'second']);
  // After a minute it looks less often.
  wallet.getPaymentMethod.mockClear();
  await wait(4500);
  expect(wallet.getPaymentMethod).not.toHaveBeenCalled();
  await wait(1500);
  expect(wallet.getPaymentMethod).toHaveBeenCalledTimes(1);
  // Whatever changes on the page is looked at soon: the guest may be about to leave.
  wallet.getPaymentMethod.mockResolvedValue({ token: 'third' });
  redraw();
  await wait(200);
  expect(listTokens()).toEqual(['first', 'second', 'third']);
});

test('a card that gives way without another being picked was removed, also the last one', async () => {
  const { said, wallet } = openPage(bookingPage);
  const hold = async (token?: string) => {
    wallet.getPaymentMethod.mockResolvedValue(token ? { token } : null);
    await wait(1500);
  };
  await hold('only');
  await hold();
  await hold('first');
  wallet.events.cardTokenReceived?.({ cc_token: 'second' });
  await hold('second');
  await hold('first');
  await hold();
  await hold();
  expect(said.filter(({ type }) => type === 'cardRemoved').map(({ payload }) => payload)).toEqual([
    'only',
    'second',
    'first',
  ]);
  expect(said.at(-1)).toEqual({ type: 'paymentMethod', payload: null });
});

test('a card is submitted once it is typed to its end, and never after one was taken', async () => {
  const { wallet, inputs } = openPage(bookingPage);
  inputs[0] = { value: '4242' };
  await wait(9000);
  for (const value of ['A', 'Ada', 'Ada L']) {
    inputs[1] = { value };
    await wait(3000);
  }
  expect(wallet.submitCardForm).not.toHaveBeenCalled();
  await wait(3000);
  expect(wallet.submitCardForm).toHaveBeenCalledTimes(1);
  wallet.getPaymentMethod.mockResolvedValue({ token: 'taken' });
  await wait(30_000);
  expect(wallet.submitCardForm).toHaveBeenCalledTimes(1);
});

test("the visible page's own handler of a ready wallet is kept: without it the page would say that it failed", () => {
  const { ownHandler, wallet, said } = openPage(bookingPage);
  wallet.events.ready?.('status');
  expect(ownHandler).toHaveBeenCalledWith('status');
  expect(said).toContainEqual({ type: 'walletReady', payload: true });
});

test('a wallet that is still setting itself up is asked again', async () => {
  const { wallet, listTokens } = openPage(bookingPage);
  wallet.getPaymentMethod.mockRejectedValue(new Error('Not yet'));
  wallet.events.checkoutReady?.(true);
  await wait(1400);
  expect(wallet.getPaymentMethod).toHaveBeenCalledTimes(2);
  wallet.getPaymentMethod.mockResolvedValue({ token: 'late' });
  await wait(700);
  expect(listTokens()).toEqual(['late', 'late']); // by the poll too
});
