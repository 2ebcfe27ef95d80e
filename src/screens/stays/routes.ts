/*
 * Lists the stay pages for the navigator, each with its name, a loader for its component, and
 * either a title key or options without a header. The loaders import their module inside a
 * function, so a page's code isn't pulled in by reading this list. The page for reviewing changes
 * is wrapped by behindChoice once its module has arrived.
 */
import { behindChoice } from '@/booking/choice/behindChoice';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/**
 * Checked with satisfies, so a wrong entry fails to compile while the list keeps its own narrower
 * type.
 */
export const staysRoutes = [
  {
    name: Screens.UpcomingStayDetails,
    component: lazyScreen(
      async () => (await import('./UpcomingStayDetails/UpcomingStayDetailsScreen')).UpcomingStayDetailsScreen,
    ),
    title: 'stays.upcomingStayDetails.screenTitle',
  },
  {
    name: Screens.PastStayDetails,
    component: lazyScreen(async () => (await import('./PastStayDetails/PastStayDetailsScreen')).PastStayDetailsScreen),
    title: 'stays.pastStayDetails.screenTitle',
  },
  {
    name: Screens.CanceledStayDetails,
    component: lazyScreen(
      async () => (await import('./CanceledStayDetails/CanceledStayDetailsScreen')).CanceledStayDetailsScreen,
    ),
    title: 'stays.canceledStayDetails.screenTitle',
  },
  {
    name: Screens.CancellationPolicy,
    component: lazyScreen(
      async () => (await import('./CancellationPolicy/CancellationPolicyScreen')).CancellationPolicyScreen,
    ),
    title: 'stays.cancellationPolicy.screenTitle',
  },
  {
    name: Screens.ModifyStay,
    component: lazyScreen(async () => (await import('./ModifyStay/ModifyStayScreen')).ModifyStayScreen),
    title: 'stays.modifyStay.screenTitle',
  },
  {
    name: Screens.ReviewChanges,
    component: lazyScreen(async () =>
      behindChoice((await import('./ReviewChanges/ReviewChangesScreen')).ReviewChangesScreen),
    ),
    options: noHeader,
  },
] satisfies AppRoute[];
