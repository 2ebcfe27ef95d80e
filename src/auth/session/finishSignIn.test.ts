import { mockFiles, mockSecurePlace } from '../../../jest/device';
import { createCompany } from '../../../mock-server/app';

/** The browser over the app: it opens an address, and may come back when the app that has opened it is no more. */
const mockBrowser = {
  open: async (_address: string): Promise<{ type: string; url?: string }> => ({ type: 'dismiss' }),
};
const mockSay = jest.fn<void, [string]>();

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: (address: string) => mockBrowser.open(address) }));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: (title: string) => mockSay(title) }));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual<object>('expo-crypto'),
  getRandomBytes: (count: number) => jest.requireActual<typeof import('node:crypto')>('node:crypto').randomBytes(count),
  digestStringAsync: async (_algorithm: string, text: string) =>
    jest.requireActual<typeof import('node:crypto')>('node:crypto').createHash('sha256').update(text).digest('base64'),
}));

const company = createCompany({ today: '2026-05-04' });
const fetchMock = jest.fn<Promise<Response>, [string, RequestInit?]>();
const askCompany = async (address: string, options?: RequestInit) => company.request(address, options);

const greta = 'greta@guests.example';
const failure = [['Sign-In Failed']];
const MINUTE_MS = 60_000;

async function launch() {
  jest.resetModules();
  const { configurePersistor, store } = await import('@/store/store');
  const { restored, flush } = configurePersistor();
  await restored;
  const { setQuantumMetricSession } = await import('@/store/slices/quantumMetricSlice');
  store.dispatch(setQuantumMetricSession({ sessionCookie: '', userString: '', replayUrl: '' }));
  const { signIn, finishSignIn } = await import('./signIn');
  const session = await import('./session');
  globalThis.fetch = (address, options) => fetchMock(address as string, options); // only now: Expo puts its own in place while it loads
  return { ...session, store, flush, signIn, finishSignIn, getEmail: () => store.getState().auth.user?.email };
}
type Run = Awaited<ReturnType<typeof launch>>;

/** Signs in on the identity provider's page. Gives the address by which it leads back to the app. */
async function signInOnPage(address: string): Promise<string> {
  const answer = await company.request(`${address}&email=${greta}`, { method: 'POST' });
  return answer.headers.get('location') ?? '';
}

/** The guest presses "Sign In" and leaves the page for their mail; there the phone ends the app. Gives the page's address. */
async function leaveForMail({ signIn, flush }: Run): Promise<string> {
  const page = await new Promise<string>((resolve) => {
    mockBrowser.open = (address) => {
      resolve(address);
      return new Promise(() => undefined);
    };
    void signIn();
  });
  await flush();
  return page;
}

const logs = (['error', 'warn', 'info', 'log'] as const).map((level) => jest.spyOn(console, level));

beforeEach(() => {
  mockFiles.clear();
  mockSay.mockClear();
  fetchMock.mockReset().mockImplementation(askCompany);
  for (const log of logs) log.mockReset();
});
afterEach(() => jest.spyOn(Date, 'now').mockRestore());

test('who reads a code in their mail is signed in, also when the phone has ended the app meanwhile', async () => {
  const page = await leaveForMail(await launch());
  const { codeVerifier } = (await launch()).store.getState().signIn.open ?? {};
  expect(codeVerifier).toHaveLength(43);
  const address = await signInOnPage(page);

  const second = await launch();
  await second.finishSignIn(address);
  expect(second.getEmail()).toBe(greta);
  await second.logout();
  await second.flush();

  // Android starts the app with the same address once more.
  const third = await launch();
  await third.finishSignIn(address);
  expect(third.getEmail()).toBeUndefined();
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(mockSay).not.toHaveBeenCalled();
  expect(JSON.stringify([logs.map(({ mock }) => mock.calls), [...(mockFiles.get('app-storage') ?? [])]])).not.toContain(
    codeVerifier,
  );
});

test('an address that somebody has made up says nothing, and takes nothing from the right one', async () => {
  const address = await signInOnPage(await leaveForMail(await launch()));
  const forged = [
    'demo://callback',
    address.replace(/&state=.*/, ''),
    address.replace(/state=./, 'state='),
    `${address}a`,
  ];
  const second = await launch();
  await Promise.all(forged.map(second.finishSignIn));
  await second.flush();
  expect(fetchMock).not.toHaveBeenCalled();
  expect(mockSay).not.toHaveBeenCalled();
  const { finishSignIn, getEmail } = await launch();
  await finishSignIn(address);
  expect(getEmail()).toBe(greta);
});

const setClock = (minutes: number) => {
  const now = Date.now() + minutes * MINUTE_MS;
  jest.spyOn(Date, 'now').mockReturnValue(now);
};
const answer = (make: () => Promise<Response>) => () => void fetchMock.mockImplementation(make);
const signInAnother = async ({ persistLoyaltyCredentials }: Run) => {
  const { makeTokens } = await import('../testing/tokens');
  persistLoyaltyCredentials(makeTokens('B'));
};
const findOldSession = async () => {
  const { makeTokens, storeSession } = await import('../testing/tokens');
  storeSession(makeTokens('B', -60));
};

test.each<[string, (run: Run) => unknown, string | undefined, string[][]]>([
  ['nine minutes have passed', () => setClock(9), greta, []],
  ['eleven minutes have passed', () => setClock(11), undefined, failure],
  ['the clock was set back by an hour', () => setClock(-60), undefined, failure],
  ['the member has signed out', ({ logout }) => logout(), undefined, []],
  ['a session that has run out is still there', findOldSession, greta, []],
  ['that session is refused', (run) => findOldSession().then(run.clearSession), greta, []],
  ['somebody else has signed in', signInAnother, undefined, []],
  [
    'a tester has changed the environment',
    async ({ store }) => store.dispatch((await import('@/store/slices/appSlice')).setEnvironment('preview')),
    undefined,
    [],
  ],
  ['the identity provider is overloaded', answer(async () => new Response('', { status: 503 })), undefined, failure],
  ['a gateway answers', answer(async () => new Response('<html>')), undefined, failure],
  ['there is no network', answer(() => Promise.reject(new TypeError('Network request failed'))), undefined, failure],
])('when %s, the way back leads to the right session', async (_name, happen, email, alerts) => {
  const page = await leaveForMail(await launch());
  const run = await launch();
  await happen(run);
  const address = await signInOnPage(page);
  await run.finishSignIn(address);
  await run.finishSignIn(address); // a screen that has failed asks once more what has started the app
  expect(run.getEmail()).toBe(email);
  expect(mockSay.mock.calls).toEqual(alerts);

  // Whoever isn't in can try again.
  fetchMock.mockImplementation(askCompany);
  mockBrowser.open = async (again) => ({ type: 'success', url: await signInOnPage(again) });
  expect(await run.signIn()).toBeDefined();
  expect(run.getEmail()).toBe(greta);
});

test.each([
  ['finished', async (page: string) => ({ type: 'success', url: await signInOnPage(page) }), [true, false, false]],
  ['refused', async () => ({ type: 'success', url: 'demo://callback?error=access_denied' }), [true, false]],
  ['closed', async () => ({ type: 'dismiss' }), [true, false]],
  ['impossible', () => Promise.reject(new Error('No browser')), [true, false]],
])('a sign-in that is %s leaves nothing behind, not even while its code is used', async (_name, open, expected) => {
  const { store, signIn } = await launch();
  const isKept: boolean[] = [];
  const look = () => isKept.push(store.getState().signIn.open !== null);
  mockBrowser.open = async (page) => {
    look();
    return open(page);
  };
  fetchMock.mockImplementation(async (...request) => {
    look();
    return askCompany(...request);
  });
  await signIn();
  look();
  expect(isKept).toEqual(expected);
});

test('an open page’s answer, which the whole app hears, is used once', async () => {
  const { signIn, finishSignIn, getEmail } = await launch();
  mockBrowser.open = async (page) => {
    const url = await signInOnPage(page);
    await finishSignIn(url);
    return { type: 'success', url };
  };
  await signIn();
  expect(getEmail()).toBe(greta);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('a second press, which the phone refuses, takes nothing from the first', async () => {
  const first = await launch();
  const page = await leaveForMail(first);
  mockBrowser.open = () => Promise.reject(new Error('Already open'));
  await first.signIn();
  expect(mockSay).not.toHaveBeenCalled(); // the first page is open
  await first.flush();
  const { finishSignIn, getEmail } = await launch();
  await finishSignIn(await signInOnPage(page));
  expect(getEmail()).toBe(greta);
});

test('without the encrypted store a guest can sign in all the same', async () => {
  mockSecurePlace.trouble = () => Promise.reject(new Error('locked'));
  const { signIn, getEmail } = await launch();
  mockSecurePlace.trouble = undefined;
  mockBrowser.open = async (page) => ({ type: 'success', url: await signInOnPage(page) });
  await signIn();
  expect(getEmail()).toBe(greta);
});
