import { Screens } from '@/navigation/screens';

/** These screens send their own page view, with the time that they took, once their data is there. */
const ROUTES_WITH_SELF_MEASURED_LOAD: ReadonlySet<string> = new Set([
  Screens.PropertyOverview,
  Screens.Booking,
  Screens.Rooms,
  Screens.OurBrands,
  Screens.BrandDetail,
]);

export const isSelfMeasuredLoadRoute = (route: string | null | undefined): boolean =>
  ROUTES_WITH_SELF_MEASURED_LOAD.has(route ?? '');
