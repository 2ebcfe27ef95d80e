/*
 * Builds the bar of categories: hotels first, then one screen for each tab of
 * useGetTravelBundleTabs, in its order. A screen's name is its category, so the route that gains
 * the focus can be passed to onTabChange as it is.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';

import { useLocale } from '@/content/useLocale';

import { CATEGORIES_TOP_BAR_HEIGHT } from '../bundles/TravelBundleWidget';
import { useGetTravelBundleTabs } from '../bundles/useGetTravelBundleTabs';
import type { BookCategory } from '../bundles/useTravelBundleAnalytics';
import { HotelsTab } from '../HotelsTab';
import { topTabOptions, topTabStyles } from '@/screens/search/shared/searchForm/topTabs';
import { renderTopTabPage } from '@/screens/search/shared/searchForm/TopTabPage';
import { BundleCategory } from './BundleCategory';

const Tabs = createMaterialTopTabNavigator<Record<BookCategory, undefined>>();

/**
 * Titles come from the app's translations, not from the label that the content sends with a tab.
 * The Record type makes a category without a key fail to compile.
 */
const labelKeys: Readonly<Record<BookCategory, string>> = {
  hotels: 'book.tab.hotels',
  hotel_flights: 'book.tab.hotelsAndFlights',
  all_inclusive: 'book.tab.allInclusive',
  cruises: 'book.tab.cruises',
  flights: 'book.tab.flights',
  cars: 'book.tab.carRentals',
  activities: 'book.tab.toursAndActivities',
  transfers: 'book.tab.transfers',
};

/**
 * tabBarStyle stands after the spread and replaces one from there, so the base style has to be
 * listed again beside the height.
 */
const barOptions = {
  ...topTabOptions,
  tabBarScrollEnabled: true,
  tabBarStyle: [topTabStyles.tabBarBase, { height: CATEGORIES_TOP_BAR_HEIGHT }],
};

/** The kinds of trip. Hotels are searched for here, everything else in the partner's form, which lies over its page. */
export function CategoriesTopBar({ onTabChange }: { onTabChange: (category: BookCategory) => void }) {
  const { t } = useLocale();
  // This is the full fallback list until content arrives: a category may disappear then.
  const { tabs } = useGetTravelBundleTabs();
  const getOptions = (category: BookCategory) => ({ title: t(labelKeys[category]) });
  return (
    <Tabs.Navigator
      // "auto" would take the focus from a screen that opens above this one
      keyboardDismissMode="on-drag"
      screenListeners={{
        // Listens to the state rather than to presses, so a swipe to another page is reported too.
        state: ({ data: { state } }) => {
          const focused = state.routes[state.index];
          if (focused) onTabChange(focused.name);
        },
      }}
      screenLayout={renderTopTabPage}
      screenOptions={barOptions}
    >
      <Tabs.Screen component={HotelsTab} name="hotels" options={getOptions('hotels')} />
      {tabs.map(({ tabId }) => (
        <Tabs.Screen component={BundleCategory} key={tabId} name={tabId} options={getOptions(tabId)} />
      ))}
    </Tabs.Navigator>
  );
}
