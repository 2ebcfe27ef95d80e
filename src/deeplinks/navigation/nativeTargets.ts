import { Screens, type ScreenName } from '@/navigation/screens';
import { store } from '@/store/store';

import { readTrimmedRouteParam } from '../pipeline/linkParams';
import type { NavigationParams } from './contextSync';

/** The route that a link's screen opens: one above the tabs, or a tab. */
export interface NativeTarget {
  screen: ScreenName;
  tabScreen?: ScreenName;
}

const toTab = (tabScreen: ScreenName): NativeTarget => ({ screen: Screens.Tabs, tabScreen });

const targets: ReadonlyMap<string, NativeTarget> = new Map<string, NativeTarget>([
  ['Home', toTab(Screens.Explore)],
  ['Account', toTab(Screens.Account)],
  ['Reservations', toTab(Screens.MyStays)],
  ['Wishlist', toTab(Screens.Wishlist)],
  ['PropertyOverview', { screen: Screens.PropertyOverview }],
  ['SearchResults', { screen: Screens.SearchResults }],
  ['Rooms', { screen: Screens.Rooms }],
  ['Booking', { screen: Screens.Booking }],
  ['Confirmation', { screen: Screens.Confirmation }],
  ['Enrollment', { screen: Screens.Enrollment }],
  ['DealsOffersDetailsScreen', { screen: Screens.DealsOffersDetailsScreen }],
  ['OfferDetailScreen', { screen: Screens.OfferDetailScreen }],
  ['DealsOffersScreen', { screen: Screens.DealsOffersScreen }],
  ['InStays', toTab(Screens.MyStays)],
  ['Login', toTab(Screens.Account)],
  ['ForgotPassword', toTab(Screens.Account)],
  ['ClaimPoints', { screen: Screens.ClaimPoints }],
]);

/** Nothing for what the app has no screen of its own for: that opens as a page. */
export const mapDeepLinkScreenToNativeTarget = (screen: string | undefined): NativeTarget | undefined =>
  targets.get(screen ?? '');

interface Route {
  name: ScreenName;
  params?: NavigationParams;
}

const openTab = (screen: ScreenName, params?: NavigationParams): Route => ({
  name: Screens.Tabs,
  params: { screen, ...(params && { params }) },
});

const isFilled = (text: string | undefined): text is string => text !== undefined;

/** Results that lie under a hotel need something to search for. A blank stands for the place that the hotel brings. */
function findSearchTerm({ searchTerm, loc, destination }: NavigationParams, hotelId: string | undefined): string {
  const slug = hotelId && /^\d+$/.test(hotelId) ? undefined : hotelId;
  const written = store.getState().booking.destination.description;
  return [searchTerm, loc, destination, slug, written].map(readTrimmedRouteParam).find(isFilled) ?? ' ';
}

function listHotelRoutes(params: NavigationParams, hotelId: string | undefined): Route[] {
  return [
    openTab(Screens.Book),
    { name: Screens.SearchResults, params: { searchTerm: findSearchTerm(params, hotelId) } },
    { name: Screens.PropertyOverview, params: { isAvailable: true, ...params } },
  ];
}

function listRoutes({ screen, tabScreen }: NativeTarget, params: NavigationParams): Route[] {
  const hotelId = readTrimmedRouteParam(params.hotelId);
  if (tabScreen) return [openTab(tabScreen, params)];
  if (screen === Screens.PropertyOverview) return listHotelRoutes(params, hotelId);
  if (screen === Screens.Rooms) {
    const id = hotelId ?? readTrimmedRouteParam(params.propertyId);
    return [...listHotelRoutes(params, id), { name: Screens.Rooms }];
  }
  return [openTab(Screens.Book), { name: screen, params }];
}

/** The screen with those under it through which a guest would have come: the way back leads through them. */
export function buildTargetState(target: NativeTarget, params: NavigationParams) {
  const routes = listRoutes(target, params);
  return { index: routes.length - 1, routes };
}
