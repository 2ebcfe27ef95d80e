/*
 * Runs the real navigators with the tracking hooks and checks which events each move of the guest
 * sends. Only the sending of events and the session recording are mocked, and both keep a record
 * of their calls. The helpers make one move, then return and clear the events it caused. The steps
 * form one journey in a single test: each starts from the screen, history and tracked names that
 * the step before left, so they can't be reordered or removed alone.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { store } from '@/store/store';

import { getCurrentNavigationState, updateNavigationTracking } from './navigationTracking';
import { useNavigationAnalytics } from './useNavigationAnalytics';
import { useQuantumMetric } from './useQuantumMetric';
import { useTabNavigationAnalytics } from './useTabNavigationAnalytics';

// Resolves at once, so code that waits for the sending goes on without a network.
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: { sendEvent: jest.fn(async () => undefined) },
}));
/**
 * Jest lifts the mock below above this line and lets its factory use outside variables only if
 * their names begin with "mock". The array is read when `namePage` is called, by which time it
 * exists.
 */
const mockReplayPages: string[] = [];
jest.mock('@/platform/sessionReplay/sessionReplay', () => ({
  sessionReplay: {
    start: () => undefined,
    // Subscribing gives back a function to unsubscribe, so the mock must return one too.
    subscribeToSession: () => () => undefined,
    namePage: (name: string) => mockReplayPages.push(name),
  },
}));
jest.spyOn(console, 'info').mockImplementation(() => undefined);

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * Explore is marked as not visible here, yet the test still expects its page view.
 */
const items = [
  { screen: 'exploreScreen', visible: false },
  { screen: 'bookScreen', visible: true },
];
const tabs = [Screens.Explore, Screens.Book, Screens.Account];
const pages = [Screens.Splash, Screens.SearchResults, Screens.PropertyOverview, Screens.HotelInformation];
const Page = () => <Text>Page</Text>;

/**
 * The press handler hangs on the tab's listener, so only a real press reaches it; moving to a tab
 * by code does not.
 */
function TabNavigator() {
  const { handleTabPress } = useTabNavigationAnalytics(items);
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }}>
      {tabs.map((name) => (
        <Tabs.Screen
          component={Page}
          key={name}
          listeners={{ tabPress: () => handleTabPress(name) }}
          name={name}
          options={{ tabBarButtonTestID: name }}
        />
      ))}
    </Tabs.Navigator>
  );
}

/**
 * The hooks are called inside both the store's provider and the navigation container, as rendered
 * in the test.
 */
function RootStack() {
  useQuantumMetric();
  useNavigationAnalytics();
  return (
    <Stack.Navigator initialRouteName={Screens.Splash}>
      <Stack.Screen component={TabNavigator} name={Screens.Tabs} />
      {pages.map((name) => (
        <Stack.Screen component={Page} key={name} name={name} />
      ))}
    </Stack.Navigator>
  );
}

/** Each event since the last question, as "type: page, from the page before". */
function takeSent(): string[] {
  // `splice(0)` empties the mock's own list while returning it, so each event is seen by one check
  // only.
  const { calls } = jest.mocked(experiencePlatform.sendEvent).mock;
  return calls.splice(0).map(([data]) => {
    const { Alldata } = data.page as { Alldata: { pageTitle: string; previousPageName: string } };
    return `${String(data.eventType)}: ${Alldata.pageTitle}, from ${Alldata.previousPageName}`;
  });
}

const navigate = async (action: () => void) => {
  // Waiting for `act` lets React finish its updates and effects before the events are read.
  await act(async () => action());
  return takeSent();
};
const press = async (tab: string) => {
  await fireEventAsync.press(screen.getByTestId(tab));
  return takeSent();
};
/**
 * The cast lets any screen name be passed with optional parameters, past the typed routes.
 */
const open = (name: string, params?: object) =>
  navigate(() => (rootNavigationRef.navigate as (route: string, params?: object) => void)(name, params));

test('page views follow what the guest sees', async () => {
  // Must come before rendering, so that timers started by the screens wait until the test moves
  // the clock.
  jest.useFakeTimers();
  await renderAsync(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef}>
        <RootStack />
      </NavigationContainer>
    </Provider>,
  );
  // The splash screen sends no page view.
  expect(takeSent()).toEqual([]);

  // Replacing the splash screen sends nothing yet; the first page view comes only once the clock
  // moves on.
  expect(await navigate(() => rootNavigationRef.resetRoot({ routes: [{ name: Screens.Tabs }] }))).toEqual([]);
  expect(await navigate(() => jest.advanceTimersByTime(300))).toEqual(['pageView: Explore, from None']);

  // A press sends two events, the choice first and then the page, and both name Explore as the
  // page before.
  expect(await press(Screens.Book)).toEqual([
    'navigationSelection: Book, from Explore',
    'pageView: Book, from Explore',
  ]);
  // Pressing the tab that is already showing is neither a choice nor a new page.
  expect(await press(Screens.Book)).toEqual([]);

  expect(await open(Screens.SearchResults)).toEqual(['pageView: Search Results, from Book']);
  // What a screen has named itself stays its name, also when the way to it is forgotten.
  updateNavigationTracking({ current: 'Confirmation', previous: Screens.SearchResults });
  // New parameters change the navigation state but not the screen, so no page view follows and the
  // name set above stays.
  expect(await navigate(() => rootNavigationRef.setParams({ searchTerm: 'Lisbon' } as never))).toEqual([]);
  expect(getCurrentNavigationState().currentPageName).toBe('Confirmation');
  // This screen reports itself, and the next one has no page.
  expect(await open(Screens.PropertyOverview)).toEqual([]);
  expect(await open(Screens.HotelInformation)).toEqual([]);
  expect(await navigate(() => rootNavigationRef.goBack())).toEqual([]);
  // The page before is Property Overview, though no page view was sent for it here: a silent
  // screen still counts as visited.
  expect(await navigate(() => rootNavigationRef.goBack())).toEqual([
    'pageView: Search Results, from Property Overview',
  ]);
  // Returning to the tabs from a screen above them sends no page view.
  expect(await navigate(() => rootNavigationRef.goBack())).toEqual([]);

  // A link changes the tab; the next press is measured against what shows, not against the last press.
  expect(await open(Screens.Tabs, { screen: Screens.Account })).toEqual([]);
  expect(await press(Screens.Account)).toEqual([]);
  // The page before is Account, which was reached by the link, and not Book, the tab last changed
  // by a press.
  expect(await press(Screens.Book)).toEqual([
    'navigationSelection: Book, from Account',
    'pageView: Book, from Account',
  ]);

  // The recording of the session has the same pages, without its first.
  expect(mockReplayPages).toEqual([
    Screens.Explore,
    Screens.Book,
    Screens.SearchResults,
    Screens.PropertyOverview,
    Screens.HotelInformation,
    Screens.PropertyOverview,
    Screens.SearchResults,
    Screens.Book,
    Screens.Account,
    Screens.Book,
  ]);
});
