import type { RouteParams } from '@/navigation/routeParams';
import type { AppRoute } from '@/navigation/routes';
import type { Screens } from '@/navigation/screens';
import { bookingRoutes } from '@/screens/booking/routes';
import { developerRoutes } from '@/screens/developer/routes';
import { hotelRoutes } from '@/screens/hotel/routes';
import { inStayRoutes } from '@/screens/inStay/routes';
import { launchRoutes } from '@/screens/launch/routes';
import { memberRoutes } from '@/screens/member/routes';
import { offersRoutes } from '@/screens/offers/routes';
import { rewardsRoutes } from '@/screens/rewards/routes';
import { searchRoutes } from '@/screens/search/routes';
import { staysRoutes } from '@/screens/stays/routes';
import { webRoutes } from '@/screens/web/routes';

const areas = [
  ...launchRoutes,
  ...searchRoutes,
  ...hotelRoutes,
  ...bookingRoutes,
  ...staysRoutes,
  ...inStayRoutes,
  ...memberRoutes,
  ...rewardsRoutes,
  ...offersRoutes,
  ...webRoutes,
  ...developerRoutes,
];

type WithoutRoute = Exclude<keyof RouteParams, typeof Screens.Tabs | (typeof areas)[number]['name']>;

/** Every route that opens above the tabs. A screen that has parameters but no route is named here by the type check. */
export const routes: AppRoute[] = areas satisfies [WithoutRoute] extends [never] ? unknown : WithoutRoute;
