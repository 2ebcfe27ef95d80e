/*
 * Builds the tab bar over the three lists of stays. The `lists` record drives it: its keys give
 * the routes, their order and the translated titles, and its values the pages. A press on a tab is
 * reported to analytics, and the navigator then switches the page as usual.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import type { StaysTabRoute } from '@/navigation/routeParams';
import { topTabOptions, topTabStyles } from '@/screens/search/shared/searchForm/topTabs';
import { renderTopTabPage } from '@/screens/search/shared/searchForm/TopTabPage';
import { createStaysLinkClickEvent } from '@/screens/stays/shared/events/staysEvents';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

import { CanceledStays } from './canceled/CanceledStays';
import { PastStays } from './past/PastStays';
import { UpcomingStays } from './upcoming/UpcomingStays';

/** The lists of a member's stays, in the order in which they stand. */
const lists: Record<StaysTabRoute, ComponentType> = {
  upcoming: UpcomingStays,
  past: PastStays,
  canceled: CanceledStays,
};

/**
 * Made once, outside the component: a navigator made at each render would be a new component type
 * and would mount its pages afresh.
 */
const Tabs = createMaterialTopTabNavigator<Record<StaysTabRoute, undefined>>();

/**
 * The keys after the spread replace those of the same name in the shared options, so the base bar
 * style has to be listed again beside the height.
 */
const barOptions = {
  ...topTabOptions,
  sceneStyle: { backgroundColor: theme.color.background.default.subtle },
  tabBarStyle: [topTabStyles.tabBarBase, { height: 50 }],
};

export function TopTabs() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const reportPress = (route: string, label: string) =>
    dispatchEvent(
      createStaysLinkClickEvent({
        headerText: `Stays-[${label}] Tabs`,
        linkText: label,
        linkUrl: `app://stays/${route}`,
        componentDescription: 'Stays',
      }),
    );
  // `Object.keys` returns the routes in the order in which `lists` declares them. `tabPress` tells
  // of presses only, so a swipe to another page isn't reported here.
  return (
    <Tabs.Navigator screenLayout={renderTopTabPage} screenOptions={barOptions}>
      {(Object.keys(lists) as StaysTabRoute[]).map((route) => {
        const title = t(`stays.inStays.tabs.${route}`);
        return (
          <Tabs.Screen
            component={lists[route]}
            key={route}
            listeners={{ tabPress: () => reportPress(route, title) }}
            name={route}
            options={{ tabBarButtonTestID: StaysIds.myStaysTopTab(route), title }}
          />
        );
      })}
    </Tabs.Navigator>
  );
}
