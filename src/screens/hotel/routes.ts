import { theme } from '@/components/theme/theme';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { fromRight, noHeader, type ScreenOptions } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

const onBlack: ScreenOptions = {
  ...noHeader,
  animation: 'fade',
  contentStyle: { backgroundColor: theme.global.black['100%'] },
};

const onWhite: ScreenOptions = { contentStyle: { backgroundColor: theme.color.background.default.lightest } };

export const hotelRoutes = [
  {
    name: Screens.PropertyOverview,
    component: lazyScreen(
      async () => (await import('./PropertyOverview/PropertyOverviewScreen')).PropertyOverviewScreen,
    ),
    title: 'book.search.propertyOverview',
    options: noHeader,
  },
  {
    name: Screens.PropertyReviews,
    component: lazyScreen(async () => (await import('./PropertyReviews/PropertyReviewsScreen')).PropertyReviewsScreen),
    title: 'book.reviews.title',
  },
  {
    name: Screens.Reviews,
    component: lazyScreen(async () => (await import('./Reviews/GuestReviewsScreen')).GuestReviewsScreen),
    title: 'book.reviews.title',
  },
  {
    name: Screens.Amenities,
    component: lazyScreen(async () => (await import('./Amenities/AmenitiesScreen')).AmenitiesScreen),
    title: 'book.propertyOverview.amenities.title',
    options: onWhite,
  },
  {
    name: Screens.PropertyMapDetail,
    component: lazyScreen(
      async () => (await import('./PropertyMapDetail/PropertyMapDetailScreen')).PropertyMapDetailScreen,
    ),
    title: 'book.propertyMapDetail.title',
    options: { ...fromRight, presentation: 'card' },
  },
  {
    name: Screens.FocusedImageView,
    component: lazyScreen(
      async () => (await import('./FocusedImageView/FocusedImageViewScreen')).FocusedImageViewScreen,
    ),
    options: { ...onBlack, animationDuration: 200 },
  },
  {
    name: Screens.HotelPolicies,
    component: lazyScreen(async () => (await import('./HotelPolicies/HotelPoliciesScreen')).HotelPoliciesScreen),
    title: 'book.propertyOverview.hotelPolicies.title',
    options: onWhite,
  },
  {
    name: Screens.HotelInformation,
    component: lazyScreen(
      async () => (await import('./HotelInformation/HotelInformationScreen')).HotelInformationScreen,
    ),
    title: 'book.propertyOverview.hotelInformationTitle',
    options: onWhite,
  },
  {
    name: Screens.Dinings,
    component: lazyScreen(async () => (await import('./Dinings/DiningsScreen')).DiningsScreen),
    title: 'book.propertyOverview.diningSectionTitle',
    options: onWhite,
  },
  {
    name: Screens.Meetings,
    component: lazyScreen(async () => (await import('./Meetings/MeetingsScreen')).MeetingsScreen),
    title: 'book.propertyOverview.meetingsSectionTitle',
    options: onWhite,
  },
  {
    name: Screens.Furnishings,
    component: lazyScreen(async () => (await import('./Furnishings/FurnishingsScreen')).FurnishingsScreen),
    title: 'book.propertyOverview.furnishingSectionTitle',
    options: onWhite,
  },
  {
    name: Screens.RestaurantInformation,
    component: lazyScreen(
      async () => (await import('./RestaurantInformation/RestaurantInformationScreen')).RestaurantInformationScreen,
    ),
    title: ({ headerTitle }, t) => headerTitle || t('book.propertyOverview.diningTitle'),
  },
  {
    name: Screens.PropertyVideoPlayer,
    component: lazyScreen(
      async () => (await import('./PropertyVideoPlayer/PropertyVideoPlayerScreen')).PropertyVideoPlayerScreen,
    ),
    options: onBlack,
  },
] satisfies AppRoute[];
