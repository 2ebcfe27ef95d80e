import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import type { Reservation } from '@/services/reservations/types';

import { rootNavigationRef } from './rootNavigationRef';
import type { RouteParams } from './routeParams';
import { Screens } from './screens';

/** As much of a screen's navigation object as finding the top-most navigator needs. */
export interface ScreenNavigation {
  dispatch: (action: NavigationAction) => void;
  getParent: () => ScreenNavigation | undefined;
}

export type RootState = NavigationState | PartialState<NavigationState>;

/** A route to put on top of the tabs, with its parameters. */
export type ExtraRoute = {
  [Name in keyof RouteParams]: { name: Name; params?: RouteParams[Name] };
}[keyof RouteParams];

export const APP_HOME_ROOT_STATE = {
  index: 0,
  routes: [{ name: Screens.Tabs, params: { screen: Screens.Explore } }],
} satisfies RootState;

export function dispatchFromRootNavigator(navigation: ScreenNavigation | undefined, action: NavigationAction) {
  if (rootNavigationRef.isReady()) {
    rootNavigationRef.dispatch(action);
    return;
  }
  let top = navigation;
  for (let parent = top?.getParent(); parent; parent = parent.getParent()) top = parent;
  top?.dispatch(action);
}

/** Resets the root navigator, whichever nested one the caller sits in. False when there is none yet. */
export function resetRootNavigator(state: RootState) {
  if (!rootNavigationRef.isReady()) return false;
  const key = rootNavigationRef.getRootState()?.key;
  if (key) rootNavigationRef.dispatch({ ...CommonActions.reset(state), target: key });
  else rootNavigationRef.resetRoot(state);
  return true;
}

function resetNavigation(navigation: ScreenNavigation | undefined, state: RootState) {
  if (!resetRootNavigator(state)) dispatchFromRootNavigator(navigation, CommonActions.reset(state));
}

export function resetNavigationToAppHome(navigation?: ScreenNavigation) {
  resetNavigation(navigation, APP_HOME_ROOT_STATE);
}

/** All tabs but the present one begin anew, as after the start. */
export function restartOtherTabs() {
  if (!rootNavigationRef.isReady()) return;
  const tabs = rootNavigationRef.getRootState()?.routes.find(({ name }) => name === Screens.Tabs)?.state;
  if (!tabs?.key || tabs.index === undefined) return;
  const { index, key: target } = tabs;
  const routes = tabs.routes.map((route, place) => (place === index ? route : { name: route.name }));
  rootNavigationRef.dispatch({ ...CommonActions.reset({ index, routes } as PartialState<NavigationState>), target });
}

export function resetNavigationToBook(navigation?: ScreenNavigation) {
  resetNavigation(navigation, { index: 0, routes: [{ name: Screens.Tabs, params: { screen: Screens.Book } }] });
}

function resetNavigationToStays(navigation: ScreenNavigation | undefined, params: object) {
  resetNavigation(navigation, {
    index: 0,
    routes: [{ name: Screens.Tabs, params: { screen: Screens.MyStays, params } }],
  });
}

export function resetNavigationToUpcomingStays(navigation?: ScreenNavigation, isInStay = false) {
  resetNavigationToStays(
    navigation,
    isInStay ? { screen: Screens.InStays } : { screen: Screens.MyStaysMain, params: { defaultStaysTab: 'upcoming' } },
  );
}

/** Where guests who aren't signed in find a stay by its number. */
export function resetNavigationToStayLookup(navigation?: ScreenNavigation) {
  resetNavigationToStays(navigation, { screen: Screens.MyStaysUnauth });
}

/** Guests have no list of stays in which its page could find the reservation: give it along. */
export function resetNavigationToStaysTab(
  navigation: ScreenNavigation | undefined,
  confirmationNumber: string,
  extraRoute?: ExtraRoute,
  reservation?: Reservation,
) {
  const routes = [
    { name: Screens.Tabs, params: { screen: Screens.MyStays } },
    { name: Screens.UpcomingStayDetails, params: { confirmationNumber, ...(reservation && { reservation }) } },
    ...(extraRoute ? [extraRoute] : []),
  ];
  resetNavigation(navigation, { index: routes.length - 1, routes });
}
