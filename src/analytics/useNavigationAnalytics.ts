import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';

import { createPageViewData } from './events/navigationEvents';
import { updateNavigationTracking } from './navigationTracking';
import { getPageKeyFromRoute } from './pages/getPageKeyFromRoute';
import { getTabKeyFromScreen } from './pages/getTabKeyFromScreen';
import { isSelfMeasuredLoadRoute } from './pages/isSelfMeasuredLoadRoute';
import { getTrackedName, type RouteRecord } from './trackedRoute';
import { dispatchEvent } from './useAnalytics';

/** Tabs report their page views when they are pressed, and some screens once their data is there. */
function reportPageView(route: string): void {
  const pageKey = getPageKeyFromRoute(route);
  if (pageKey && !getTabKeyFromScreen(route) && !isSelfMeasuredLoadRoute(route)) {
    dispatchEvent(createPageViewData(pageKey));
  }
}

function createRouteFollower() {
  let remembered: RouteRecord = { name: Screens.Explore };
  let isFirst = true;
  return (top: RouteRecord): void => {
    const current = getTrackedName(top);
    const previous = getTrackedName(remembered);
    // The tabs are remembered anew each time, with the tab that they show by then.
    if (current && (top.name !== remembered.name || remembered.name === Screens.Tabs)) remembered = top;
    if (!current) return;
    const hasMoved = current !== previous;
    // Where the guest stays, the screen may have named a page of its own meanwhile, such as a confirmation.
    if (hasMoved || isFirst) updateNavigationTracking({ current, previous: hasMoved ? previous : undefined });
    isFirst = false;
    if (hasMoved) reportPageView(current);
  };
}

/** Follows the page that the guest sees and reports it. Mounted once, by the root stack. */
export function useNavigationAnalytics(): void {
  useEffect(() => {
    const follow = createRouteFollower();
    return rootNavigationRef.addListener('state', ({ data }) => {
      const top = data.state?.routes.at(-1);
      if (top) follow(top);
    });
  }, []);
}
