import type { AppRoute } from '@/navigation/routes';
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

/** Every route that opens above the tabs. */
export const routes: AppRoute[] = [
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
