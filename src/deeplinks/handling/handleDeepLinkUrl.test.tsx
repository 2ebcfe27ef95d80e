import { StackActions } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';

import { renderApp } from '../../../jest/renderApp';
import { signInAs } from '../../../jest/signInAs';
import { createCompany } from '../../../mock-server/app';
import { noteAuthPage } from '@/auth/session/authPages';
import { logout } from '@/auth/session/session';
import { waitForStore } from '@/auth/session/waitForStore';
import { signIn } from '@/auth/session/signIn';
import type { AuthTokens } from '@/auth/types';
import { fullScreenPages } from '@/navigation/fullScreenPages';
import { holdScreen } from '@/navigation/heldScreens';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { AppRoute } from '@/navigation/routes';
import { Screens } from '@/navigation/screens';
import {
  beginRoomsSearchEdit,
  setAdults,
  setBookWithPoints,
  setEndDate,
  setStartDate,
  setUsedCurrentLocationForSearch,
} from '@/store/slices/bookingSlice';
import { openBrowserSheet } from '@/platform/browserSheet/browserSheet';
import { findBrowser } from '@/platform/browserSheet/findBrowser';
import { openUrl } from '@/platform/links/links';
import { selectApiClientsReady } from '@/store/slices/appSlice';
import { setPendingDestination } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { runNavigationExecutionStep } from '../navigation/runNavigationExecutionStep';
import { handleDeepLinkUrl } from './handleDeepLinkUrl';

// What the screens show is their own tests' matter.
jest.mock('@/app/routes', () => {
  const { NamedScreen } = jest.requireActual<typeof import('../../../jest/NamedScreen')>('../../../jest/NamedScreen');
  const { routes } = jest.requireActual<{ routes: object[] }>('@/app/routes');
  return { routes: routes.map((route) => ({ ...route, component: NamedScreen })) };
});
jest.mock('@/auth/session/signIn', () => ({ signIn: jest.fn() }));
jest.mock('@/platform/appState/appState', () => ({
  ...jest.requireActual<object>('@/platform/appState/appState'),
  whenActive: (run: () => void) => run(),
}));
jest.mock('@/platform/browserSheet/browserSheet', () => ({ openBrowserSheet: jest.fn(async () => undefined) }));
jest.mock('@/platform/browserSheet/findBrowser', () => ({ findBrowser: jest.fn() }));
jest.mock('@/platform/links/links', () => ({
  ...jest.requireActual<object>('@/platform/links/links'),
  openUrl: jest.fn(),
}));
const mockSignIn = jest.mocked(signIn);

const web = 'https://www.zandoro.example';
const company = createCompany({ today: '2026-05-04' });

const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
const getParams = () => rootNavigationRef.getRootState()?.routes.at(-1)?.params;
const open = (link: string) => act(() => handleDeepLinkUrl(link));
const { Tabs, Booking, Enrollment, SearchResults, PropertyOverview, Rooms, WebView } = Screens;

beforeEach(async () => {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  mockSignIn.mockReset().mockResolvedValue(undefined);
  jest.mocked(openBrowserSheet).mockClear();
  await renderApp();
  await waitForStore(selectApiClientsReady, 30_000);
});

afterEach(async () => {
  await act(async () => logout());
  jest.restoreAllMocks();
});

test.each([
  ['/', [Tabs], { screen: Screens.Explore }],
  ['/search?destination=Rome', [Tabs, SearchResults], { searchTerm: 'Rome' }],
  ['/calvenly/hotels/new-york', [Tabs, SearchResults], { searchTerm: 'new-york', brand: 'cv' }],
  ['/hotel/calvenly', [Tabs, SearchResults], { searchTerm: 'Calvenly by Zandoro', brand: 'cv' }],
  ['/hotels/87041', [Tabs, SearchResults, PropertyOverview], { hotelId: '87041', isAvailable: true }],
  ['/hotels/87041/rooms-rates', [Tabs, SearchResults, PropertyOverview, Rooms], {}],
  ['/zandoro-rewards/join', [Tabs, Enrollment], {}],
  ['/zandoro-rewards/earn', [Tabs, WebView], { url: expect.stringMatching(/\/zandoro-rewards\/earn$/) }],
  ['/zandoro-rewards/hotel-deals/nothing', [Tabs, Screens.DealsOffersScreen], {}],
])('%s opens above its natural parents', async (path, routes, params) => {
  await open(web + path);
  expect(getRoutes()).toEqual(routes);
  expect(getParams() ?? {}).toMatchObject(params);
});

test('who joins after a later link doesn’t come by the code of an earlier one', async () => {
  await open(`${web}/zandoro-rewards/join?promotionTrackingCode=SPRING`);
  expect(store.getState().deeplink.sessionParams).toEqual({ promotionTrackingCode: 'SPRING' });
  await open(`${web}/zandoro-rewards/earn`);
  expect(store.getState().deeplink.sessionParams).toEqual({});
});

test('a screen without parents opens above the tab where the guest was', async () => {
  await act(async () => rootNavigationRef.navigate(Tabs, { screen: Screens.Wishlist }));
  await open(`${web}/zandoro-rewards/join`);
  expect(getRoutes()).toEqual([Tabs, Enrollment]);
  await act(async () => rootNavigationRef.goBack());
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.WishlistMain);
});

test('no screen opens above a page that fills the screen: there it would hide what the app says', async () => {
  const { routes } = jest.requireActual<{ routes: AppRoute[] }>('@/app/routes');
  const presented = routes.filter(({ options }) => options?.presentation === 'fullScreenModal');
  expect(new Set(fullScreenPages)).toEqual(new Set(presented.map(({ name }) => name)));

  for (const page of [Screens.CanaryTipping, WebView]) {
    // oxlint-disable-next-line no-await-in-loop -- one above the other
    await act(async () => rootNavigationRef.dispatch(StackActions.push(page)));
  }
  await open(`${web}/zandoro-rewards/join`);
  expect(getRoutes()).toEqual([Tabs, Enrollment]);
});

test.each([
  [{ name: 'org.browser' }, 1, [Tabs]],
  [undefined, 0, [Tabs, WebView]],
])(
  'with the browser %j a company page that opens outside never comes back as a link',
  async (browser, times, routes) => {
    jest.mocked(findBrowser).mockResolvedValue(browser);
    await act(() =>
      runNavigationExecutionStep({ rawUrl: `${web}/deals`, errors: [], resolvedDestination: { type: 'external' } }),
    );
    expect(openBrowserSheet).toHaveBeenCalledTimes(times);
    expect(openUrl).not.toHaveBeenCalled();
    expect(getRoutes()).toEqual(routes);
  },
);

test('a link changes of the search what it names, and the special rate', async () => {
  await act(async () => {
    store.dispatch(setAdults(3));
    store.dispatch(setStartDate('2031-01-01'));
    store.dispatch(setEndDate('2031-01-08'));
    store.dispatch(setBookWithPoints(true));
    store.dispatch(setUsedCurrentLocationForSearch(true));
  });
  await open(`${web}/hotels/87041/rooms-rates?corpCode=1000037915&useZRPoints=false`);
  const { booking } = store.getState();
  expect(booking).toMatchObject({
    adults: 3,
    startDate: '2031-01-01',
    endDate: '2031-01-08',
    coupon: '1000037915',
    bookWithPoints: false,
  });
  expect(booking.selectedProperty).toMatchObject({ hotelCode: '87041', hotelName: expect.stringContaining('Zandoro') });

  await open(`${web}/?utm_source=mail&destination=Rome&rooms=2`);
  expect(store.getState().booking).toMatchObject({
    destination: { description: 'Rome' },
    usedCurrentLocationForSearch: false,
    roomCount: 2,
    adults: 3,
    specialRateType: 'corporate-code',
  });
  await open(`${web}/hotels/87041?checkin=2031-02-01&checkout=2031-02-03`);
  expect(store.getState().booking).toMatchObject({ startDate: '2031-02-01', endDate: '2031-02-03', adults: 3 });
  expect(store.getState().booking.specialRateType).toBe('standard');
});

test('a link for two rooms with points shows prices: points pay for one room only', async () => {
  await open(`${web}/hotels/87041/rooms-rates?rooms=2&useZRPoints=true`);
  expect(store.getState().booking).toMatchObject({ roomCount: 2, bookWithPoints: false });
});

test('a slow link never takes the place of a later one, nor writes into its search', async () => {
  await act(async () => {
    await Promise.all(
      ['/hotels/87041/rooms-rates?adults=4', '/search?destination=Rome&adults=2'].map((path) =>
        handleDeepLinkUrl(web + path),
      ),
    );
  });
  expect(getRoutes()).toEqual([Tabs, SearchResults]);
  expect(store.getState().booking).toMatchObject({ adults: 2, destination: { description: 'Rome' } });
});

test('no link opens while an order is out', async () => {
  await open(`${web}/`);
  const key = rootNavigationRef.getCurrentRoute()?.key ?? '';
  const letGo = holdScreen(key, { isSending: true, release: (leave) => leave() });
  const opening = open(`${web}/zandoro-rewards/join`);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(getRoutes()).toEqual([Tabs]);
  letGo();
  await opening;
  expect(getRoutes()).toEqual([Tabs, Enrollment]);
});

test('on an iPhone a link leaves the sign-in alone from which the guest has come, and opens after it', async () => {
  await open(`${web}/`);
  const page = { close: () => {} };
  void noteAuthPage(new Promise<void>((resolve) => (page.close = resolve)));
  const opening = open(`${web}/zandoro-rewards/earn`);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(getRoutes()).toEqual([Tabs]);
  page.close();
  await opening;
  expect(getRoutes()).toEqual([Tabs, WebView]);
});

test('a search that is being changed goes on beneath a link’s page, and doesn’t come back over a link’s search', async () => {
  await act(async () => void store.dispatch(beginRoomsSearchEdit({ propertyDestinationDescription: 'Pier Hotel' })));
  await open(`${web}/zandoro-rewards/hotel-deals/nothing`);
  expect(store.getState().booking.roomsSearchEdit).not.toBeNull();
  await open(`${web}/search?destination=Rome`);
  expect(store.getState().booking).toMatchObject({ roomsSearchEdit: null, destination: { description: 'Rome' } });
});

test('a member’s screen waits for the sign-in, and is forgotten without one', async () => {
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  await open(`${web}/zandoro-rewards/book`);
  expect(getRoutes()).toEqual([Tabs]);
  expect(store.getState().deeplink).toMatchObject({ pendingDestination: null, enrollmentOrigin: null });

  const page = { complete: (_tokens: AuthTokens) => {} };
  mockSignIn.mockReturnValue(new Promise((resolve) => (page.complete = resolve)));
  await act(async () => void handleDeepLinkUrl(`${web}/zandoro-rewards/book`));
  await waitFor(() => expect(mockSignIn).toHaveBeenCalledTimes(2));
  expect(store.getState().deeplink.enrollmentOrigin?.navState.routes).toMatchObject([
    { name: Tabs },
    { name: Booking },
  ]);
  await signInAs(company, 'greta@guests.example');
  await act(async () => page.complete({ accessToken: 'a', refreshToken: 'b', idToken: 'c' }));
  await waitFor(() => expect(getRoutes()).toEqual([Tabs, Booking]));
  await waitFor(() => expect(store.getState().deeplink.pendingDestination).toBeNull());
});

test('a member who has forgotten their password signs in again by its link', async () => {
  await signInAs(company, 'greta@guests.example');
  await open(`${web}/reset-password`);
  expect(mockSignIn).toHaveBeenCalledTimes(1);
});

test('who gives a sign-in up gives up the link too, however late', async () => {
  mockSignIn.mockImplementation(async () => {
    const later = Date.now() + 45_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    return undefined;
  });
  await open(`${web}/zandoro-rewards/book?corpCode=ACME`);
  expect(store.getState().deeplink.trackingParams).toEqual({});
  jest.mocked(Date.now).mockRestore();
  await signInAs(company, 'greta@guests.example');
  expect(store.getState().deeplink.pendingDestination).toBeNull();
  expect(getRoutes()).toEqual([Tabs]);

  const createdAt = Date.now() - 600_001; // the app has ended meanwhile, and nobody has given anything up
  await act(async () => store.dispatch(setPendingDestination({ screen: 'Booking', validatedParams: {}, createdAt })));
  expect(store.getState().deeplink.pendingDestination).toBeNull();
  expect(getRoutes()).toEqual([Tabs]);
});

test('a sign-in that a later link has ended takes nothing from that link', async () => {
  const pages: ((tokens?: AuthTokens) => void)[] = [];
  mockSignIn.mockImplementation(() => new Promise((resolve) => pages.push(resolve)));
  for (const count of [1, 2]) {
    act(() => void handleDeepLinkUrl(`${web}/zandoro-rewards/book`));
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await waitFor(() => expect(pages).toHaveLength(count));
  }
  await act(async () => pages[0]?.());
  expect(store.getState().deeplink).toMatchObject({
    pendingDestination: { screen: 'Booking' },
    enrollmentOrigin: { source: 'deeplink' },
  });
  await act(async () => pages[1]?.());
  expect(store.getState().deeplink).toMatchObject({ pendingDestination: null, enrollmentOrigin: null });
});

test('links to the sign-in that come in pairs open it once', async () => {
  const first = Date.now() + 60_000; // long after the links of other tests
  const now = jest.spyOn(Date, 'now');
  for (const [laterMs, calls] of [
    [0, 1],
    [999, 1],
    [1000, 2],
  ] as const) {
    now.mockReturnValue(first + laterMs);
    await open(`${web}/zandoro-rewards/login`);
    expect(mockSignIn).toHaveBeenCalledTimes(calls);
  }
});

test.each([
  'http://localhost/hotels/1',
  'javascript:alert(1)',
  'ftp://elsewhere.example/a',
  'no address',
  'https://169.254.169.254/',
])('%s leads home', async (link) => {
  jest.spyOn(console, 'error').mockImplementation();
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  await open(link);
  expect(getRoutes()).toEqual([Tabs]);
});
