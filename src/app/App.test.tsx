import { dehydrate, onlineManager } from '@tanstack/react-query';
import { act, fireEventAsync, screen, waitFor, within } from '@testing-library/react-native';

import { network, renderApp } from '../../jest/renderApp';

import { NavigationIds } from '@/components/GlobalHeader/NavigationIds';
import {
  resetForceUpdate,
  setDebugDropDeadDatePreset,
  setDebugMockVersion,
  setForceUpdateResult,
  triggerForceUpdateCheck,
} from '@/store/slices/forceUpdateSlice';
import { store } from '@/store/store';
import { appStorage } from '@/store/appStorage';
import { queryClient, queryPersister } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import {
  resetNavigationToAppHome,
  resetNavigationToStaysTab,
  resetNavigationToUpcomingStays,
} from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import type { AppRoute } from '@/navigation/routes';

jest.mock('@/platform/appInfo/appInfo', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/appInfo'),
  getAppVersion: () => '6.0.0',
}));

/** Fails like a screen that can't be drawn, when a test wants it to. */
const mockScreen = { draw: () => undefined as void };

function MockScreen() {
  const { NamedScreen } = jest.requireActual<typeof import('../../jest/NamedScreen')>('../../jest/NamedScreen');
  mockScreen.draw();
  return <NamedScreen />;
}

// What the screens show is their own tests' matter: here they show their names.
jest.mock('./routes', () => ({
  routes: jest
    .requireActual<{ routes: AppRoute[] }>('./routes')
    .routes.map((route) => ({ ...route, component: MockScreen })),
}));

const findTab = (name: string) => screen.findByRole('button', { name: new RegExp(`^${name}, tab`) });
const getTabs = () =>
  screen.getAllByRole('button', { name: /, tab,/ }).map((tab) => String(tab.props.accessibilityLabel).split(',')[0]);
/** A screen shows its name, below a header with its title. */
const findScreen = async (name: string) => (await screen.findAllByRole('header', { name })).at(-1);
const press = async (name: string) => fireEventAsync.press(await screen.findByRole('button', { name }));
const goBack = () => fireEventAsync.press(screen.getByTestId(NavigationIds.backButton));
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);

async function openApp() {
  await renderApp();
  await findTab('Explore');
}

beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

afterEach(() => {
  network.isDown = false;
  onlineManager.setOnline(true);
  mockScreen.draw = () => undefined;
  jest.restoreAllMocks();
  store.dispatch(resetForceUpdate());
});

test('a first launch without a network ends at the tabs too', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  network.isDown = true;
  onlineManager.setOnline(false);
  await openApp();
  expect(getTabs()).toHaveLength(5);
});

test('a guest finds five tabs', async () => {
  await openApp();
  expect(getTabs()).toEqual(['Explore', 'Book', 'Sign In', 'Stays', 'Wishlist']);
  await fireEventAsync.press(await findTab('Sign In'));
  expect(await findTab('Sign In')).toBeSelected();
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.AccountSummary));
});

const icon = { path: '/icon.svg' };
const explore = { key: 'explore', title: 'Entdecken', screen: 'exploreScreen', visible: true };
const keptTabs = [{ ...explore, activeIcon: icon, inactiveIcon: icon }];

test.each([
  ['shows what the last one has kept', '6.0.0', keptTabs, 'Entdecken'],
  ['forgets what an older version has kept', '5.9.0', keptTabs, 'Explore'],
  ['shows its own tabs where it knows none of the kept', '6.0.0', [{ ...keptTabs[0], key: 'start' }], 'Explore'],
  ['does without what is damaged', '6.0.0', { items: keptTabs }, 'Explore'],
])('a launch without a network %s', async (_name, version, tabs, label) => {
  jest.spyOn(console, 'error').mockImplementation();
  queryClient.setQueryData([QueryKeys.GET_TAB_BARS_LABELS, 'en-us'], tabs);
  await new Promise((resolve) => setTimeout(resolve, 1100)); // the last app's own last writing comes a second late
  const snapshot = { buster: version, timestamp: Date.now(), clientState: dehydrate(queryClient) };
  await queryPersister.persistClient(snapshot);
  queryClient.clear();
  appStorage.set('@zandoro/cached_app_version', '6.0.0');
  appStorage.set('@zandoro/last_cache_clear', String(Date.now()));

  network.isDown = true;
  await renderApp();
  expect(await findTab(label)).toBeOnTheScreen();
});

test('a screen above the tabs has its title and a way back', async () => {
  await openApp();
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  expect(await findScreen('Amenities')).toBeOnTheScreen();
  await act(async () => rootNavigationRef.navigate(Screens.WebView, { title: 'Terms of Use' }));
  expect(await findScreen('Terms of Use')).toBeOnTheScreen();
  await goBack();
  await goBack(); // a double tap closes one screen only
  expect(getRoutes()).toEqual(['Tabs', 'Amenities']);
});

test.each([
  ['home', () => resetNavigationToAppHome(), ['Tabs'], 'Explore'],
  [
    'a stay',
    () => resetNavigationToStaysTab(undefined, '123'),
    ['Tabs', 'Upcoming Stay Details'],
    'Upcoming Stay Details',
  ],
  [
    'a stay with the rooms above it',
    () => resetNavigationToStaysTab(undefined, '123', { name: Screens.Rooms }),
    ['Tabs', 'Upcoming Stay Details', 'Rooms'],
    'Rooms',
  ],
  ['the hotel during a stay', () => resetNavigationToUpcomingStays(undefined, true), ['Tabs'], 'In Stays'],
])('a finished booking leads to %s', async (_name, reset, routes, shown) => {
  await openApp();
  await act(async () => rootNavigationRef.navigate(Screens.Booking));
  await act(async () => reset());
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(shown));
  expect(getRoutes()).toEqual(routes);
});

function fail(): never {
  throw new Error('broken');
}

async function openBrokenScreen() {
  jest.spyOn(console, 'error').mockImplementation();
  await new Promise((resolve) => setTimeout(resolve, 500)); // else the last test's press makes the first one a double
  await openApp();
  mockScreen.draw = fail;
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  await screen.findByText('An Error Occurred');
}

test('a screen that failed is there again after a retry', async () => {
  await openBrokenScreen();
  mockScreen.draw = () => undefined;
  await press('Try Again');
  expect(await findScreen('Amenities')).toBeOnTheScreen();
  expect(getRoutes()).toEqual(['Tabs', 'Amenities']);
});

test('the tab below a screen that failed is still chosen after a retry', async () => {
  await openApp();
  await act(async () => resetNavigationToAppHome()); // names a tab, which counts only once
  await fireEventAsync.press(await findTab('Wishlist'));
  jest.spyOn(console, 'error').mockImplementation();
  mockScreen.draw = fail;
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  mockScreen.draw = () => undefined;
  await press('Try Again');
  await goBack();
  expect(await findTab('Wishlist')).toBeSelected();
});

test('a screen that fails again gives way to the home tab', async () => {
  await openBrokenScreen();
  await press('Try Again');
  expect(await screen.findByText('An Error Occurred')).toBeOnTheScreen();
  await press('Try Again');
  expect(await findTab('Explore')).toBeSelected();
  expect(getRoutes()).toEqual(['Tabs']);
});

test('a screen that failed takes nothing else with it', async () => {
  await openBrokenScreen();
  await press('Back');
  await act(async () => rootNavigationRef.navigate(Screens.PropertyOverview, {})); // without a header
  await press('Back');
  expect(getRoutes()).toEqual(['Tabs']);
  const meetings = { screen: Screens.Book, params: { screen: Screens.Meetings } };
  await act(async () => rootNavigationRef.navigate(Screens.Tabs, meetings));
  await screen.findByText('An Error Occurred');
  await fireEventAsync.press(await findTab('Wishlist'));
  expect(await findTab('Wishlist')).toBeSelected();
});

test('a screen that failed can be left for the home tab at once', async () => {
  await openBrokenScreen();
  await press('Go Back to Homepage');
  expect(await findTab('Explore')).toBeSelected();
  expect(getRoutes()).toEqual(['Tabs']);
});

const checkForUpdate = (preset: 'past' | 'future') =>
  act(async () => {
    store.dispatch(setDebugMockVersion('0.9.0'));
    store.dispatch(setDebugDropDeadDatePreset(preset));
    store.dispatch(triggerForceUpdateCheck());
  });

test('an update that is due can be put off until the next check', async () => {
  await openApp();
  await checkForUpdate('future');
  expect(await screen.findByText('Please Update your App')).toBeOnTheScreen();
  await press('Remind Me Later');
  await waitFor(() => expect(screen.queryByText('Please Update your App')).not.toBeOnTheScreen());
  await checkForUpdate('future');
  expect(await screen.findByText('Please Update your App')).toBeOnTheScreen();
});

test('an update that is overdue can not, unless a tester has made it so', async () => {
  await openApp();
  await act(async () => void store.dispatch(setForceUpdateResult({ status: 'blocked', config: null })));
  expect(await screen.findByText(/is required to continue/)).toBeOnTheScreen();
  expect(within(screen.getByTestId('force-update-hard-block-modal')).getAllByRole('button')).toHaveLength(1);
  await checkForUpdate('past');
  await press('Reset All');
  await waitFor(() => expect(screen.queryByText(/is required to continue/)).not.toBeOnTheScreen());
});
