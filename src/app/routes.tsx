import type { ComponentType } from 'react';

import { CloseButton } from '@/components/GlobalHeader/CloseButton';
import { theme } from '@/components/theme/theme';
import type { Translate } from '@/content/useLocale';
import { SplashScreenWrapper } from '@/screens/Splash/SplashScreenWrapper';

import { lazyScreen } from './lazyScreen';
import type { RouteParams } from './navigation/routeParams';
import type { ScreenOptions } from './navigation/screenOptions';
import { Screens } from './navigation/screens';

type Route<Name extends keyof RouteParams> = {
  name: Name;
  component: ComponentType;
  /** A translation key, or what makes the title of the parameters with which the route was opened. */
  title?: string | ((params: NonNullable<RouteParams[Name]>, t: Translate) => string);
  options?: ScreenOptions;
  initialParams?: RouteParams[Name];
};
export type AppRoute = { [Name in Exclude<keyof RouteParams, typeof Screens.Tabs>]: Route<Name> }[Exclude<
  keyof RouteParams,
  typeof Screens.Tabs
>];

/** For a screen that isn't built yet. One that is loads its own file, named in its route below. */
const room = lazyScreen(async () => (await import('./EmptyRoom')).EmptyRoom);
const webView = lazyScreen(async () => (await import('@/screens/WebView/WebViewScreen')).WebViewScreen);

const noHeader: ScreenOptions = { headerShown: false };
const fromRight: ScreenOptions = { animation: 'slide_from_right' };
const fullScreen: ScreenOptions = { presentation: 'fullScreenModal' };
const onBlack: ScreenOptions = {
  ...noHeader,
  animation: 'fade',
  contentStyle: { backgroundColor: theme.global.black['100%'] },
};
const vendorView: ScreenOptions = { ...fullScreen, ...noHeader };

/** Every route that opens above the tabs. A screen that gets built takes the place of the empty room. */
export const routes: AppRoute[] = [
  // Launch
  {
    name: Screens.Splash,
    component: SplashScreenWrapper,
    options: { ...noHeader, animation: 'fade' },
    initialParams: { flow: 'startup' },
  },
  { name: Screens.Onboarding, component: room, options: { ...noHeader, animation: 'fade' } },

  // Search
  {
    name: Screens.PartyComposition,
    component: lazyScreen(
      async () => (await import('@/screens/PartyComposition/PartyCompositionScreen')).PartyCompositionScreen,
    ),
    title: 'book.party.title',
  },
  {
    name: Screens.SpecialRates,
    component: lazyScreen(async () => (await import('@/screens/SpecialRates/SpecialRatesScreen')).SpecialRatesScreen),
    title: 'book.specialRates.title',
  },
  {
    name: Screens.SearchFocus,
    component: lazyScreen(async () => (await import('@/screens/SearchFocus/SearchFocusScreen')).SearchFocusScreen),
    title: 'book.search.title',
  },
  {
    name: Screens.SearchWidget,
    component: lazyScreen(async () => (await import('@/screens/SearchWidget/SearchWidgetScreen')).SearchWidgetScreen),
    title: ({ isEditMode }, t) => t(isEditMode ? 'book.roomsAndRates.refineSearch' : 'book.search.title'),
    options: { animation: 'none', presentation: 'card' },
  },
  {
    name: Screens.Calendar,
    component: lazyScreen(async () => (await import('@/screens/Calendar/CalendarScreen')).CalendarScreen),
    title: 'book.calendar.title',
    options: noHeader,
  },
  {
    name: Screens.PricingCalendar,
    component: lazyScreen(
      async () => (await import('@/screens/PricingCalendar/PricingCalendarScreen')).PricingCalendarScreen,
    ),
    title: 'book.pricingCalendar.title',
    options: noHeader,
  },
  {
    name: Screens.SearchResults,
    component: lazyScreen(
      async () => (await import('@/screens/SearchResults/SearchResultsScreen')).SearchResultsScreen,
    ),
    options: { ...noHeader, ...fromRight, animationDuration: 300 },
  },

  // Hotel
  { name: Screens.PropertyOverview, component: room, title: 'book.search.propertyOverview', options: noHeader },
  { name: Screens.PropertyReviews, component: room, title: 'book.reviews.title' },
  { name: Screens.Reviews, component: room, title: 'book.reviews.title' },
  { name: Screens.Amenities, component: room, title: 'book.propertyOverview.amenities.title' },
  {
    name: Screens.PropertyMapDetail,
    component: room,
    title: 'book.propertyMapDetail.title',
    options: { ...fromRight, presentation: 'card' },
  },
  { name: Screens.FocusedImageView, component: room, options: { ...onBlack, animationDuration: 200 } },
  { name: Screens.HotelPolicies, component: room, title: 'book.propertyOverview.hotelPolicies.title' },
  { name: Screens.HotelInformation, component: room, title: 'book.propertyOverview.hotelInformationTitle' },
  { name: Screens.Dinings, component: room, title: 'book.propertyOverview.diningSectionTitle' },
  { name: Screens.Meetings, component: room, title: 'book.propertyOverview.meetingsSectionTitle' },
  { name: Screens.Furnishings, component: room, title: 'book.propertyOverview.furnishingSectionTitle' },
  {
    name: Screens.RestaurantInformation,
    component: room,
    title: ({ headerTitle }, t) => headerTitle || t('book.propertyOverview.diningTitle'),
  },
  { name: Screens.PropertyVideoPlayer, component: room, options: onBlack },

  // Rooms and booking
  { name: Screens.Rooms, component: room },
  { name: Screens.RoomDetails, component: room, title: 'book.roomsAndRates.roomDetailsTitle' },
  { name: Screens.RateDetails, component: room, title: 'book.roomsAndRates.rateDetailsTitle' },
  {
    name: Screens.RoomRateDetails,
    component: room,
    title: 'book.booking.orderSummaryCard.roomRateDetailsModalTitle',
    options: { ...fromRight, headerLeftPreset: 'closeText' },
  },
  { name: Screens.Booking, component: room, options: noHeader },
  { name: Screens.PaymentMethod, component: room, title: 'paymentMethod.title' },
  { name: Screens.Confirmation, component: room, title: 'book.search.confirmation.title' },
  { name: Screens.HoldConfirmation, component: room, options: noHeader },
  {
    name: Screens.BarclaysApplyWebView,
    component: room,
    title: 'book.barclaysApplyInstantly.applyTitle',
    options: fullScreen,
  },

  // Stays
  { name: Screens.UpcomingStayDetails, component: room, title: 'stays.upcomingStayDetails.screenTitle' },
  { name: Screens.PastStayDetails, component: room, title: 'stays.pastStayDetails.screenTitle' },
  { name: Screens.CanceledStayDetails, component: room, title: 'stays.canceledStayDetails.screenTitle' },
  { name: Screens.CancellationPolicy, component: room, title: 'stays.cancellationPolicy.screenTitle' },
  { name: Screens.ModifyStay, component: room, title: 'stays.modifyStay.screenTitle' },
  { name: Screens.ReviewChanges, component: room, title: 'stays.reviewChanges.screenTitle' },
  { name: Screens.AreaAttractions, component: room, options: { ...noHeader, ...fromRight } },
  { name: Screens.CanaryCheckIn, component: room, options: vendorView },
  { name: Screens.CanaryUpsells, component: room, options: vendorView },
  { name: Screens.CanaryMobileKey, component: room, options: vendorView },
  { name: Screens.CanaryTipping, component: room, options: vendorView },
  { name: Screens.CanaryChat, component: room, options: vendorView },
  { name: Screens.CanaryCheckOut, component: room, options: vendorView },

  // Member
  { name: Screens.Enrollment, component: room, options: noHeader },
  { name: Screens.Profile, component: room, title: 'profile.title' },
  { name: Screens.Preferences, component: room, title: 'preferences.title' },
  { name: Screens.PaymentMethodsInfo, component: room, title: 'paymentMethodsInfo.title' },
  { name: Screens.ChangePassword, component: room, title: 'changePassword.headerTitle' },
  { name: Screens.MyActivity, component: room, title: 'activity.title' },
  { name: Screens.ActivityDetails, component: room, title: 'activityDetails.screenTitle' },
  { name: Screens.ClaimPoints, component: room, title: 'claimPoints.navTitle' },
  { name: Screens.ExploreZandoroRewards, component: room },
  { name: Screens.MemberLevels, component: room },
  { name: Screens.RedeemPoints, component: room },
  { name: Screens.EarnPoints, component: room },

  // Offers and brands
  { name: Screens.DealsOffersScreen, component: room, title: 'book.dealsOffers.title', options: noHeader },
  {
    name: Screens.DealsOffersDetailsScreen,
    component: room,
    title: 'book.dealsOffers.detailsTitle',
    options: noHeader,
  },
  { name: Screens.OfferDetailScreen, component: room, options: noHeader },
  { name: Screens.OurBrands, component: room, title: 'ourBrands.screenTitle' },
  { name: Screens.BrandDetail, component: room, title: 'ourBrands.screenTitle', options: fromRight },

  // Web pages
  {
    name: Screens.MfaWebView,
    component: lazyScreen(async () => (await import('@/screens/MfaWebView/MfaWebViewScreen')).MfaWebViewScreen),
    title: 'enrollment.webView.accountVerificationNavTitle',
  },
  { name: Screens.WebView, component: webView, title: ({ title }) => title ?? '', options: fullScreen },
  {
    name: Screens.BundleSearchWebView,
    component: webView,
    options: { ...fromRight, headerLeft: () => <CloseButton size={24} /> },
  },
  {
    name: Screens.ApplebeesOrderWebView,
    component: webView,
    options: { ...fullScreen, headerLeft: () => <CloseButton /> },
  },

  // Developers
  { name: Screens.PlaceholderScreen, component: room, title: 'book.search.propertyOverview' },
];
