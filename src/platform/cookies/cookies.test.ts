import { clearAllCookies, removeCookie, setCookie } from './cookies';

type Store = Map<string, string>;
const mockStores: Record<string, Store> = { foundation: new Map(), webKit: new Map() };

/** As on an iPhone: each call reaches the one store that it names, the app's own unless it names one. */
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: {
    set: async (
      _address: string,
      { name, value }: { name: string; value: string },
      { iosCookieStore = 'foundation' },
    ) => mockStores[iosCookieStore]?.set(name, value),
    clearByName: async (_address: string, name: string, { iosCookieStore = 'foundation' }) =>
      mockStores[iosCookieStore]?.delete(name),
    clearAll: async ({ iosCookieStore = 'foundation' }) => mockClear(iosCookieStore),
  },
}));

/** An open page may change one of its cookies at the last moment. */
function mockClear(name: string) {
  if (name === 'webKit') openPage();
  mockStores[name]?.clear();
}

const address = 'https://zandoro.example';

/** Before its page loads, a web view takes over the app's cookies; while it is open, the app takes over the page's. */
function openPage(): Record<string, string> {
  const { foundation, webKit } = mockStores as { foundation: Store; webKit: Store };
  foundation.forEach((value, name) => webKit.set(name, value));
  webKit.forEach((value, name) => foundation.set(name, value));
  return Object.fromEntries(webKit);
}

test('a page finds the tokens written last, and none that were removed', async () => {
  await setCookie(address, { name: 'access_token', value: 'old' });
  expect(openPage()).toEqual({ access_token: 'old' });
  await setCookie(address, { name: 'access_token', value: 'new' });
  expect(openPage()).toEqual({ access_token: 'new' });
  await removeCookie(address, 'access_token');
  expect(openPage()).toEqual({});
});

test('after a sign-out beside an open page the next one finds nobody’s tokens', async () => {
  await setCookie(address, { name: 'access_token', value: 'old' });
  await clearAllCookies();
  expect(openPage()).toEqual({});
});
