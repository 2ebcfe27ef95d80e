/*
 * Lists the screens around a stay for the navigators to register. Each component is given as a
 * function that imports its module, so loading this list does not load the screens. The hub and
 * the SMS terms are exported singly and are not part of inStayRoutes, so whoever registers that
 * list must add them separately.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { fromRight, fullScreen, noHeader, type ScreenOptions } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/**
 * Shared by the six Canary screens. On a key that both sets define, noHeader wins because it is
 * spread last.
 */
const vendorView: ScreenOptions = { ...fullScreen, ...noHeader };

/** In the Stays tab, so that the tabs stay in reach. */
export const stayHubRoute: AppRoute = {
  name: Screens.InStays,
  component: lazyScreen(async () => (await import('./InStays/InStaysScreen')).InStaysScreen),
};

/**
 * The module exports the screen by name, so the function picks it out of the import. The path must
 * stay a literal string for the bundler to find it.
 */
export const smsTermsRoute: AppRoute = {
  name: Screens.SmsTerms,
  component: lazyScreen(async () => (await import('./SmsTerms/SmsTermsScreen')).SmsTermsScreen),
};

/**
 * The satisfies check holds each entry to AppRoute without widening the array to that type, so the
 * more exact types of the entries are kept for those who use the list.
 */
export const inStayRoutes = [
  {
    name: Screens.AreaAttractions,
    component: lazyScreen(async () => (await import('./AreaAttractions/AreaAttractionsScreen')).AreaAttractionsScreen),
    options: { ...noHeader, ...fromRight },
  },
  {
    name: Screens.CanaryCheckIn,
    component: lazyScreen(async () => (await import('./CanaryCheckIn/CanaryCheckInScreen')).CanaryCheckInScreen),
    options: vendorView,
  },
  {
    name: Screens.CanaryUpsells,
    component: lazyScreen(async () => (await import('./CanaryUpsells/CanaryUpsellsScreen')).CanaryUpsellsScreen),
    options: vendorView,
  },
  {
    name: Screens.CanaryMobileKey,
    component: lazyScreen(async () => (await import('./CanaryMobileKey/CanaryMobileKeyScreen')).CanaryMobileKeyScreen),
    options: vendorView,
  },
  {
    name: Screens.CanaryTipping,
    component: lazyScreen(async () => (await import('./CanaryTipping/CanaryTippingScreen')).CanaryTippingScreen),
    options: vendorView,
  },
  {
    name: Screens.CanaryChat,
    component: lazyScreen(async () => (await import('./CanaryChat/CanaryChatScreen')).CanaryChatScreen),
    options: vendorView,
  },
  {
    name: Screens.CanaryCheckOut,
    component: lazyScreen(async () => (await import('./CanaryCheckOut/CanaryCheckOutScreen')).CanaryCheckOutScreen),
    options: vendorView,
  },
] satisfies AppRoute[];
