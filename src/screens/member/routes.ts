/*
 * Lists the member screens that deal with enrolment, profile, preferences, payment methods,
 * password and verification, as data for a navigator. Each component is given to `lazyScreen` as a
 * function that imports its module, so listing a route here doesn't itself load the screen.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/**
 * An entry has either a title, written as a translation key, or `noHeader`, as enrolment does.
 * `satisfies` checks the shape without widening the type of the list.
 */
export const memberRoutes = [
  {
    name: Screens.Enrollment,
    component: lazyScreen(async () => (await import('./Enrollment/EnrollmentScreen')).EnrollmentScreen),
    options: noHeader,
  },
  {
    name: Screens.Profile,
    component: lazyScreen(async () => (await import('./Profile/ProfileScreen')).ProfileScreen),
    title: 'profile.title',
  },
  {
    name: Screens.Preferences,
    component: lazyScreen(async () => (await import('./Preferences/PreferencesScreen')).PreferencesScreen),
    title: 'preferences.title',
  },
  {
    name: Screens.PaymentMethodsInfo,
    component: lazyScreen(
      async () => (await import('./PaymentMethodsInfo/PaymentMethodsInfoScreen')).PaymentMethodsInfoScreen,
    ),
    title: 'paymentMethodsInfo.title',
  },
  {
    name: Screens.ChangePassword,
    component: lazyScreen(async () => (await import('./ChangePassword/ChangePasswordScreen')).ChangePasswordScreen),
    title: 'changePassword.headerTitle',
  },
  {
    name: Screens.MfaWebView,
    component: lazyScreen(async () => (await import('./MfaWebView/MfaWebViewScreen')).MfaWebViewScreen),
    title: 'enrollment.webView.accountVerificationNavTitle',
  },
] satisfies AppRoute[];
