/*
 * Builds a row of swipeable top tabs from the groups it is given, with a screen for each. A
 * group's id becomes its route name, which ties the parts together: `GenericBrandsTab` looks up
 * its brands by it, and `onTabChange` hands it to the owner. Showing a tab and pressing its button
 * are followed by separate listeners.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { topTabOptions, topTabStyles } from '@/screens/search/shared/searchForm/topTabs';
import { renderTopTabPage } from '@/screens/search/shared/searchForm/TopTabPage';

import { createOurBrandsTabButtonClickEvent } from '../../shared/ourBrandsEvents';
import { BrandsExploreIds } from '../OurBrandsIds';
import { GenericBrandsTab } from './GenericBrandsTab';
import { HotelsTab } from './HotelsTab';

/**
 * The route names are ids known only at run time, hence the open record. No tab takes params.
 */
const Tabs = createMaterialTopTabNavigator<Record<string, undefined>>();

const barOptions = {
  ...topTabOptions,
  sceneStyle: { backgroundColor: theme.color.background.default.lightest },
  tabBarScrollEnabled: true,
  tabBarStyle: [topTabStyles.tabBarBase, { height: 50 }],
};

/**
 * An id that is not listed, such as 'condo', leaves its button without a test ID.
 */
const buttonIds: Partial<Record<string, string>> = {
  hotels: BrandsExploreIds.tabHotel,
  destinations: BrandsExploreIds.tabDestination,
  partner: BrandsExploreIds.tabPartner,
};

interface OurBrandsTabNavigatorProps {
  /**
   * Ids must be unique, as they serve as both React key and route name.
   */
  tabGroups: readonly { id: string; label: string }[];
  /** Pressed, swiped to, or seen again. */
  onTabChange: (id: string) => void;
}

export function OurBrandsTabNavigator({ tabGroups, onTabChange }: OurBrandsTabNavigatorProps) {
  // `focus` comes with a swipe as well as a press, `tabPress` only with a press, so a swipe
  // changes the tab without a button click being reported.
  const { dispatchEvent } = useAnalytics();
  return (
    <Tabs.Navigator
      screenLayout={renderTopTabPage}
      screenListeners={({ route }) => ({ focus: () => onTabChange(route.name) })}
      screenOptions={barOptions}
    >
      {tabGroups.map(({ id, label }) => (
        <Tabs.Screen
          component={id === 'hotels' ? HotelsTab : GenericBrandsTab}
          key={id}
          listeners={{ tabPress: () => dispatchEvent(createOurBrandsTabButtonClickEvent(label)) }}
          name={id}
          options={{ tabBarButtonTestID: buttonIds[id], title: label }}
        />
      ))}
    </Tabs.Navigator>
  );
}
