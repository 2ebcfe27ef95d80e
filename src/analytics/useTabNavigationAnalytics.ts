import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import type { TabNavigationItem } from '@/content/types';

import { updateNavigationTracking } from './navigationTracking';
import { getTabKeyFromScreen } from './pages/getTabKeyFromScreen';
import { getTrackedName } from './trackedRoute';
import { trackTabInteraction } from './trackTabInteraction';

const FIRST_VIEW_DELAY_MS = 300;

/** Also after a link or a reset has changed the tab, without any press. */
function getShownTab(): string | undefined {
  const routes = rootNavigationRef.current?.getRootState()?.routes;
  const tabs = routes?.findLast(({ name }) => name === Screens.Tabs);
  return tabs && getTrackedName(tabs);
}

/** A press on the tab that already shows reports nothing. */
function handleTabPress(route: string): void {
  const shownTab = getShownTab();
  const previousTabKey = getTabKeyFromScreen(shownTab);
  const tabKey = getTabKeyFromScreen(route);
  if (!tabKey || tabKey === previousTabKey) return;
  // The navigation follows the press only later, and the page view is to name the new page.
  updateNavigationTracking({ current: route, previous: shownTab });
  trackTabInteraction(route, previousTabKey);
}

const handlers = { handleTabPress };

/** For the tab navigator: reports its first tab shortly after it shows, and each press on another one. */
export function useTabNavigationAnalytics(items: readonly Pick<TabNavigationItem, 'screen' | 'visible'>[]) {
  const isFocused = useIsFocused();
  const hasReported = useRef(false);
  const firstScreen = items.find(({ visible }) => visible)?.screen;

  useEffect(() => {
    if (!isFocused || hasReported.current || !firstScreen || !getTabKeyFromScreen(firstScreen)) return;
    hasReported.current = true;
    setTimeout(() => trackTabInteraction(firstScreen, null, { emitNavigationSelection: false }), FIRST_VIEW_DELAY_MS);
  }, [firstScreen, isFocused]);

  return handlers;
}
