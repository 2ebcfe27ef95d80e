import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { fromRight, noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/** Offers, brands, and what a member has done with points. */
export const offersRoutes = [
  {
    name: Screens.DealsOffersScreen,
    component: lazyScreen(async () => (await import('./DealsOffers/DealsOffersScreen')).DealsOffersScreen),
    title: 'book.dealsOffers.title',
    options: noHeader,
  },
  {
    name: Screens.DealsOffersDetailsScreen,
    component: lazyScreen(
      async () => (await import('./DealsOffersDetails/DealsOffersDetailsScreen')).DealsOffersDetailsScreen,
    ),
    title: 'book.dealsOffers.detailsTitle',
    options: noHeader,
  },
  {
    name: Screens.OfferDetailScreen,
    component: lazyScreen(async () => (await import('./OfferDetail/OfferDetailScreen')).OfferDetailScreen),
    options: noHeader,
  },
  {
    name: Screens.OurBrands,
    component: lazyScreen(async () => (await import('./OurBrands/OurBrandsScreen')).OurBrandsScreen),
    title: 'ourBrands.screenTitle',
  },
  {
    name: Screens.BrandDetail,
    component: lazyScreen(async () => (await import('./BrandDetail/BrandDetailScreen')).BrandDetailScreen),
    title: 'ourBrands.screenTitle',
    options: fromRight,
  },
  {
    name: Screens.MyActivity,
    component: lazyScreen(async () => (await import('./MyActivity/MyActivityScreen')).MyActivityScreen),
    title: 'activity.title',
  },
  {
    name: Screens.ActivityDetails,
    component: lazyScreen(async () => (await import('./ActivityDetails/ActivityDetailsScreen')).ActivityDetailsScreen),
    title: 'activityDetails.screenTitle',
  },
  {
    name: Screens.ClaimPoints,
    component: lazyScreen(async () => (await import('./ClaimPoints/ClaimPointsScreen')).ClaimPointsScreen),
    title: 'claimPoints.navTitle',
  },
] satisfies AppRoute[];
