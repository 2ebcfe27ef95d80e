import { useEffect } from 'react';

import { useTabNavigationAnalytics } from '@/analytics/useTabNavigationAnalytics';
import { lazyScreen } from '@/navigation/lazyScreen';
import { Screens } from '@/navigation/screens';
import { renderScreenLayout } from '@/app/stackLayout';
import { useCredentials } from '@/auth/useCredentials';
import { theme } from '@/components/theme/theme';
import { TabBar } from '@/platform/tabBar/TabBar';
import { HomeRoute } from '@/screens/home/Home/HomeRoute';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { TabBarIds } from './TabBarIds';
import { getBuiltInIcon, getTabIcon } from './tabIcons';
import type { TabKey } from './tabItems';
import { useGetTabBarsLabels } from './useGetTabBarsLabels';

/** The tabs in the order in which they always stand. The content decides which of them show. */
const tabs = [
  {
    key: 'explore',
    name: Screens.Explore,
    component: HomeRoute,
    testID: TabBarIds.exploreButton,
  },
  {
    key: 'book',
    name: Screens.Book,
    component: lazyScreen(async () => (await import('./BookStack')).BookStack),
    testID: TabBarIds.bookButton,
  },
  {
    key: 'account',
    name: Screens.Account,
    component: lazyScreen(async () => (await import('./AccountStack')).AccountStack),
    testID: TabBarIds.accountButton,
  },
  {
    key: 'stays',
    name: Screens.MyStays,
    component: lazyScreen(async () => (await import('./MyStaysStack')).MyStaysStack),
    testID: TabBarIds.staysButton,
  },
  {
    key: 'wishlist',
    name: Screens.Wishlist,
    component: lazyScreen(async () => (await import('./WishlistStack')).WishlistStack),
    testID: TabBarIds.wishlistButton,
  },
] satisfies { key: TabKey; [field: string]: unknown }[];

export function TabNavigator() {
  const isMember = useCredentials().user !== undefined;
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  const { isFallback, items } = useGetTabBarsLabels();
  const { handleTabPress } = useTabNavigationAnalytics(items);

  useEffect(() => {
    if (isFallback) console.warn('Error fetching dynamic tab navigation, using local fallback data');
  }, [isFallback]);

  const shownTabs = tabs.flatMap(({ key, ...tab }) => {
    const item = items.find((candidate) => candidate.key === key);
    if (!item?.visible) return [];
    const label = key === 'account' && !isMember && item.altTitle ? item.altTitle : item.title;
    return {
      ...tab,
      label,
      getIcon: (isFocused: boolean) => getTabIcon(key, item, aemEndpoint, isFocused),
      getSpareIcon: (isFocused: boolean) => getBuiltInIcon(key, isFocused),
    };
  });

  return (
    <TabBar
      backgroundColor={theme.color.background.default.lightest}
      color={theme.color.foreground.default.secondary}
      labelStyle={{ ...theme.typography.fonts.semiBold.normal, fontSize: theme.typography.fontSizes.sm }}
      onTabPress={handleTabPress}
      screenLayout={renderScreenLayout}
      selectedColor={theme.typography.color.brand.primary}
      tabs={shownTabs}
    />
  );
}
