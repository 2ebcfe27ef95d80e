import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { Screens } from '@/navigation/screens';
import { isFlavor } from '@/services/environments/flavor';

const isTestBuild =
  __DEV__ ||
  process.env.EXPO_PUBLIC_TESTER_BUILD === '1' ||
  process.env.EXPO_PUBLIC_TESTER_BUILD === 'true' ||
  isFlavor('mock');

const pushTrials = {
  name: Screens.PlaceholderScreen,
  component: lazyScreen(async () => (await import('./Placeholder/PlaceholderScreen')).PlaceholderScreen),
  title: () => 'Placeholder Screen',
} satisfies AppRoute;

/** Nobody has sent the pushes that are opened there, and yet they count as opened: no guest's app may do that. */
export const developerRoutes = isTestBuild ? [pushTrials] : [];

/** Opens inside the Account tab. */
export const developerAccountTabRoutes = [
  {
    name: Screens.Environment,
    component: lazyScreen(async () => (await import('./Environment/EnvironmentScreen')).EnvironmentScreen),
    title: () => 'Environment',
    initialParams: { title: 'Environment' },
  },
] satisfies AppRoute[];
