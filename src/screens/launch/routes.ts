/*
 * Lists the two launch screens, both fading in without a header. The splash starts in its
 * 'startup' flow and is later replaced by itself with 'authGate'; onboarding's module is imported
 * on demand.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

import { SplashRoute } from './Splash/SplashRoute';

export const launchRoutes = [
  {
    name: Screens.Splash,
    component: SplashRoute,
    options: { ...noHeader, animation: 'fade' },
    initialParams: { flow: 'startup' },
  },
  {
    name: Screens.Onboarding,
    component: lazyScreen(async () => (await import('./Onboarding/OnboardingScreen')).OnboardingScreen),
    options: { ...noHeader, animation: 'fade' },
  },
] satisfies AppRoute[];
