import { EmptyRoom } from '@/components/EmptyRoom/EmptyRoom';
import type { AppRoute } from '@/navigation/routes';
import { Screens } from '@/navigation/screens';

export const developerRoutes: AppRoute[] = [
  { name: Screens.PlaceholderScreen, component: EmptyRoom, title: 'book.search.propertyOverview' },
];

/** Opens inside the Account tab. */
export const developerAccountTabRoutes: AppRoute[] = [
  { name: Screens.Environment, component: EmptyRoom, initialParams: { title: 'Environment' } },
];
