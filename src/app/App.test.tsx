import { onlineManager } from '@tanstack/react-query';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { network, renderApp } from '../../jest/renderApp';

import { NavigationIds } from '@/components/GlobalHeader/NavigationIds';
import {
  resetForceUpdate,
  setDebugDropDeadDatePreset,
  setDebugMockVersion,
  triggerForceUpdateCheck,
} from '@/store/slices/forceUpdateSlice';
import { store } from '@/store/store';
import {
  resetNavigationToAppHome,
  resetNavigationToStaysTab,
  resetNavigationToUpcomingStays,
} from './navigation/resets';
import { rootNavigationRef } from './navigation/rootNavigationRef';
import { Screens } from './navigation/screens';

/** Stands in for a screen that can't be drawn. */
const mockRoom = { draw: () => undefined as void };
jest.mock('./EmptyRoom', () => {
  const { EmptyRoom } = jest.requireActual<typeof import('./EmptyRoom')>('./EmptyRoom');
  return {
    EmptyRoom: () => {
      mockRoom.draw();
      return <EmptyRoom />;
    },
  };
});

const getTabs = () =>
  screen.getAllByRole('button', { name: /, tab,/ }).map((tab) => String(tab.props.accessibilityLabel).split(',')[0]);
/** An empty room shows its name, below a header with its title. */
const room = async (name: string) => (await screen.findAllByRole('header', { name })).at(-1);
const press = async (name: string | RegExp) => fireEventAsync.press(await screen.findByRole('button', { name }));
const pressTab = (name: string) => press(new RegExp(`^${name}, tab`));
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);

async function openApp() {
  await renderApp();
  await room('Explore');
}

afterEach(() => {
  network.isDown = false;
  onlineManager.setOnline(true);
  mockRoom.draw = () => undefined;
  jest.restoreAllMocks();
  store.dispatch(resetForceUpdate());
});

beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
});

test('a first launch without a network ends at the tabs too', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  network.isDown = true;
  onlineManager.setOnline(false);
  await openApp();
  expect(getTabs()).toHaveLength(5);
});

test('a guest finds five tabs and what lies behind them', async () => {
  await openApp();
  expect(getTabs()).toEqual(['Explore', 'Book', 'Sign In', 'Stays', 'Wishlist']);
  await pressTab('Book');
  expect(await screen.findByText('Where to next?')).toBeOnTheScreen();
  await pressTab('Sign In');
  expect(await screen.findByText('Not signed in')).toBeOnTheScreen();
  await pressTab('Stays');
  expect(await room('My Stays')).toBeOnTheScreen();
  await pressTab('Wishlist');
  expect(await room('WishlistMain')).toBeOnTheScreen();
});

test('a screen above the tabs has its title and a way back', async () => {
  await openApp();
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  expect(await room('Amenities')).toBeOnTheScreen();
  await act(async () => rootNavigationRef.navigate(Screens.WebView, { title: 'Terms of Use' }));
  expect(await room('Terms of Use')).toBeOnTheScreen();

  const goBack = () => fireEventAsync.press(screen.getByTestId(NavigationIds.backButton));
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
  expect(await room(shown)).toBeOnTheScreen();
  expect(getRoutes()).toEqual(routes);
});

describe('a screen that fails', () => {
  const fail = () => {
    throw new Error('broken');
  };
  const openBrokenScreen = async () => {
    jest.spyOn(console, 'error').mockImplementation();
    await openApp();
    mockRoom.draw = fail;
    await act(async () => rootNavigationRef.navigate(Screens.Amenities));
    await screen.findByText('An Error Occurred');
  };

  test('is there again after a retry', async () => {
    await openBrokenScreen();
    mockRoom.draw = () => undefined;
    await press('Try Again');
    expect(await room('Amenities')).toBeOnTheScreen();
    expect(getRoutes()).toEqual(['Tabs', 'Amenities']);
  });

  test('gives way to the home tab when the retry fails as well', async () => {
    await openBrokenScreen();
    await press('Try Again');
    expect(await screen.findByText('An Error Occurred')).toBeOnTheScreen();
    mockRoom.draw = () => {
      if (rootNavigationRef.getCurrentRoute()?.name === Screens.Amenities) fail();
    };
    await press('Try Again');
    expect(await room('Explore')).toBeOnTheScreen();
  });

  test('can be left for the home tab at once', async () => {
    await openBrokenScreen();
    mockRoom.draw = () => undefined;
    await press('Go Back to Homepage');
    expect(await room('Explore')).toBeOnTheScreen();
    expect(getRoutes()).toEqual(['Tabs']);
  });
});

describe('an update of the app', () => {
  const check = (preset: 'past' | 'future') =>
    act(async () => {
      store.dispatch(setDebugMockVersion('0.9.0'));
      store.dispatch(setDebugDropDeadDatePreset(preset));
      store.dispatch(triggerForceUpdateCheck());
    });

  test('that is due can be put off until the next check', async () => {
    await openApp();
    await check('future');
    expect(await screen.findByText('Please Update your App')).toBeOnTheScreen();
    await press('Remind Me Later');
    await waitFor(() => expect(screen.queryByText('Please Update your App')).toBeNull());
    await check('future');
    expect(await screen.findByText('Please Update your App')).toBeOnTheScreen();
  });

  test('that is overdue can not', async () => {
    await openApp();
    await check('past');
    expect(await screen.findByText(/is required to continue/)).toBeOnTheScreen();
    expect(screen.queryByText('Remind Me Later')).toBeNull();
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  });
});
