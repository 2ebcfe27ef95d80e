import { EmptyRoom } from '@/components/EmptyRoom/EmptyRoom';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { Screens } from '@/navigation/screens';

export const developerRoutes: AppRoute[] = [
  { name: Screens.PlaceholderScreen, component: EmptyRoom, title: 'book.search.propertyOverview' },
];

/** Opens inside the Account tab. */
export const developerAccountTabRoutes: AppRoute[] = [
  {
    name: Screens.Environment,
    component: lazyScreen(async () => (await import('./Environment/EnvironmentScreen')).EnvironmentScreen),
    title: () => 'Environment',
    initialParams: { title: 'Environment' },
  },
];
