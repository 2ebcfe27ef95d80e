/*
 * Lists the screens about rewards for the navigator. Each screen's module is imported inside a
 * function, so reading this list doesn't load the screens themselves. They all use noHeader, so a
 * page has to draw its own.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/**
 * Checked with satisfies, so a wrong entry is a type error while the list keeps its more exact
 * type.
 */
export const rewardsRoutes = [
  {
    name: Screens.ExploreZandoroRewards,
    component: lazyScreen(
      async () => (await import('./ExploreZandoroRewards/ExploreZandoroRewardsScreen')).ExploreZandoroRewardsScreen,
    ),
    options: noHeader,
  },
  {
    name: Screens.MemberLevels,
    component: lazyScreen(async () => (await import('./MemberLevels/MemberLevelsScreen')).MemberLevelsScreen),
    title: 'memberLevels.navTitle',
    options: noHeader,
  },
  {
    name: Screens.RedeemPoints,
    component: lazyScreen(async () => (await import('./RedeemPoints/RedeemPointsScreen')).RedeemPointsScreen),
    options: noHeader,
  },
  {
    name: Screens.EarnPoints,
    component: lazyScreen(async () => (await import('./EarnPoints/EarnPointsScreen')).EarnPointsScreen),
    options: noHeader,
  },
] satisfies AppRoute[];
