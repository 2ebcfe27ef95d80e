import { Screens } from '@/navigation/screens';

import { AnalyticsPageType } from './pages/AnalyticsPageType';
import { getAnalyticsMapping } from './pages/getAnalyticsMapping';
import { getPageKeyFromRoute } from './pages/getPageKeyFromRoute';

export interface NavigationTrackingState {
  currentPageName: string;
  currentPageUrl: string;
  currentPageType: AnalyticsPageType;
  previousPageName: string;
  previousPageUrl: string;
  /** The last three routes in lower case, oldest first, each followed by "/". */
  breadcrumbs: string;
  history: readonly { name: string; url: string; timestamp: number }[];
}

const BREADCRUMB_LIMIT = 3;
const HISTORY_LIMIT = 10;
const NO_PAGE = 'None';

let tracked: NavigationTrackingState = {
  currentPageName: '',
  currentPageUrl: '',
  currentPageType: AnalyticsPageType.OTHER,
  previousPageName: NO_PAGE,
  previousPageUrl: NO_PAGE,
  breadcrumbs: '/',
  history: [],
};

export const getCurrentNavigationState = (): NavigationTrackingState => tracked;

/** The wishlist's page stands under another name than the tab's route. */
const getPageRoute = (route: string) => (route === Screens.Wishlist ? 'Wishlist' : route);

function findPage(route: string) {
  const key = getPageKeyFromRoute(route);
  return key && getAnalyticsMapping(key);
}

const addBreadcrumb = (breadcrumbs: string, route: string): string =>
  [...breadcrumbs.split('/').filter(Boolean), route.toLowerCase()]
    .slice(-BREADCRUMB_LIMIT)
    .map((name) => `${name}/`)
    .join('');

/**
 * Moves on to the page that the guest sees now; both are names of routes. Screens that send their own page view call
 * this just before. Without a previous route the previous page stays as it is.
 */
export function updateNavigationTracking(routes: { current?: string | null; previous?: string | null }): void {
  if (!routes.current) return;
  const route = getPageRoute(routes.current);
  const page = findPage(route);
  const previousPage = routes.previous ? findPage(getPageRoute(routes.previous)) : undefined;
  const next = {
    ...tracked,
    currentPageName: page?.pageName ?? route,
    currentPageUrl: page?.pageURL ?? '',
    currentPageType: page?.pageType ?? AnalyticsPageType.OTHER,
    ...(routes.previous && {
      previousPageName: previousPage?.pageName ?? NO_PAGE,
      previousPageUrl: previousPage?.pageURL ?? NO_PAGE,
    }),
  };
  if (next.currentPageName !== tracked.currentPageName) {
    const visit = { name: route, url: next.currentPageUrl, timestamp: Date.now() };
    next.breadcrumbs = addBreadcrumb(tracked.breadcrumbs, route);
    next.history = [...tracked.history, visit].slice(-HISTORY_LIMIT);
  }
  tracked = next;
}
