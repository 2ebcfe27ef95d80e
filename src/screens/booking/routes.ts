/*
 * Lists the screens of the booking flow as data for the navigator: a name, a component that is
 * loaded lazily, and how the header looks. Each loader imports its module on demand and hands back
 * the one named export that is the screen, so the list itself pulls in no screen code.
 */
import { behindChoice } from '@/booking/choice/behindChoice';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { fromRight, fullScreen, noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

/**
 * Import paths are written out in full because the bundler has to find them without running the
 * code. Booking and PaymentMethod are wrapped in behindChoice inside their loaders, as the
 * component exists only once its module has arrived. Titles are translation keys, and the screens
 * with noHeader have none. The closing satisfies checks each entry against AppRoute and still
 * keeps its narrower type.
 */
export const bookingRoutes = [
  {
    name: Screens.Rooms,
    component: lazyScreen(async () => (await import('./Rooms/RoomsScreen')).RoomsScreen),
    options: noHeader,
  },
  {
    name: Screens.RoomDetails,
    component: lazyScreen(async () => (await import('./RoomDetails/RoomDetailsScreen')).RoomDetailsScreen),
    title: 'book.roomsAndRates.roomDetailsTitle',
  },
  {
    name: Screens.RateDetails,
    component: lazyScreen(async () => (await import('./RateDetails/RateDetailsScreen')).RateDetailsScreen),
    title: 'book.roomsAndRates.rateDetailsTitle',
  },
  {
    name: Screens.RoomRateDetails,
    component: lazyScreen(async () => (await import('./RoomRateDetails/RoomRateDetailsScreen')).RoomRateDetailsScreen),
    title: 'book.booking.orderSummaryCard.roomRateDetailsModalTitle',
    options: { ...fromRight, headerLeftPreset: 'closeText' },
  },
  {
    name: Screens.Booking,
    component: lazyScreen(async () => behindChoice((await import('./Booking/BookingRoute')).BookingRoute)),
    options: noHeader,
  },
  {
    name: Screens.PaymentMethod,
    component: lazyScreen(async () =>
      behindChoice((await import('./PaymentMethod/PaymentMethodScreen')).PaymentMethodScreen),
    ),
    title: 'paymentMethod.title',
  },
  {
    name: Screens.Confirmation,
    component: lazyScreen(async () => (await import('./Confirmation/ConfirmationScreen')).ConfirmationScreen),
    title: 'book.search.confirmation.title',
  },
  {
    name: Screens.HoldConfirmation,
    component: lazyScreen(
      async () => (await import('./HoldConfirmation/HoldConfirmationScreen')).HoldConfirmationScreen,
    ),
    options: noHeader,
  },
  {
    name: Screens.BarclaysApplyWebView,
    component: lazyScreen(
      async () => (await import('./BarclaysApplyWebView/BarclaysApplyWebViewScreen')).BarclaysApplyWebViewScreen,
    ),
    title: 'book.barclaysApplyInstantly.applyTitle',
    options: fullScreen,
  },
] satisfies AppRoute[];
