import {
  createBnplStatusEvent,
  createBookingAlertEvent,
  createBookingButtonClickEvent,
  createBookingEvent,
  createBookingLinkClickEvent,
  createFormFillFieldEvent,
  createFormFillStartEvent,
} from '@/analytics/events/bookingEvents';
import {
  BarclaysAnalyticsOfferTypes,
  createBarclaysApplyInstantlyButtonClickEvent,
  createBarclaysCreditCardClickEvent,
} from '@/analytics/events/cardOfferEvents';
import { createSignInClickEvent } from '@/analytics/events/clickEvents';
import { createPageViewData } from '@/analytics/events/navigationEvents';
import { createPropertyOverviewPropertyInfoDataEvent } from '@/analytics/events/propertyEvents';
import { createScrollDataEvent } from '@/analytics/events/searchResultsEvents';
import { updateNavigationTracking } from '@/analytics/navigationTracking';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { TIER_BRAND_CODES } from '@/services/search/brandCodes';
import { useAppStore } from '@/store/hooks';
import { selectSelectedRate } from '@/store/slices/bookingSlice';
import type { SelectedProperty, SelectedRate } from '@/store/types/selection';

const FORM = 'Booking';

function describeHotel(hotel: Partial<SelectedProperty>, rate: SelectedRate | null) {
  const { roomRates } = hotel;
  const [brand, hotelId] = [hotel.brand ?? '', hotel.hotelId ?? ''];
  return createPropertyOverviewPropertyInfoDataEvent(
    hotel.city ?? '',
    hotel.stateCode ?? '',
    hotel.postalCode ?? '',
    hotel.countryCode ?? '',
    !rate?.numberOfUnits,
    hotelId,
    hotelId,
    brand,
    TIER_BRAND_CODES.includes(brand) ? brand : null,
    hotel.tierNum ?? '',
    String(hotel.rating ?? ''),
    roomRates?.priceDisplayType,
  );
}

/** What the booking screen tells of its guest's way through it. The press on Book Now has `useBookingReports`. */
export function useBookingAnalytics() {
  const { dispatchEvent } = useAnalytics();
  const { t } = useLocale();
  const store = useAppStore();
  const getHotel = () => store.getState().booking.selectedProperty;
  return {
    dispatchBookingPageLoadEvents: (loadTimeMs: number) => {
      updateNavigationTracking({ current: Screens.Booking });
      dispatchEvent(describeHotel(getHotel() ?? {}, selectSelectedRate(store.getState())));
      dispatchEvent(createPageViewData('booking', loadTimeMs));
    },
    dispatchBnplStatus: () => {
      const hotel = getHotel();
      dispatchEvent(
        createBnplStatusEvent({
          brandStatus: hotel?.brand ? 'On' : 'Off',
          propertyStatus: hotel ? 'On' : 'Off',
          serviceStatus: 'Off',
          offerStatus: 'Off - Offer Unavailable',
        }),
      );
    },
    dispatchBookingEvent: (barclaysCcImpression: boolean) =>
      dispatchEvent(createBookingEvent({ barclaysCcImpression, checkouts: true })),
    dispatchAlert: () => dispatchEvent(createBookingAlertEvent(t('book.freeOrDiscountedAwardNight'))),
    dispatchScrollDepth: (percentage: number) => dispatchEvent(createScrollDataEvent(percentage)),
    dispatchCancellationRateDetailsLinkClick: (linkText: string) =>
      dispatchEvent(createBookingLinkClickEvent({ headerText: getHotel()?.hotelName ?? '', linkText })),
    dispatchSignInClick: (headerText: string) =>
      dispatchEvent(
        createSignInClickEvent({
          headerText,
          linkText: 'Sign In',
          linkUrl: 'app://booking/sign-in',
          componentDescription: 'Booking',
        }),
      ),
    dispatchPaymentMethodUpdateClick: () =>
      dispatchEvent(
        createBookingButtonClickEvent({
          headerText: 'Payment Method',
          buttonText: 'Update',
          buttonUrl: 'app://booking/payment-method',
        }),
      ),
    dispatchFormFillStart: () => dispatchEvent(createFormFillStartEvent(FORM)),
    dispatchFormFillField: (field: string) => dispatchEvent(createFormFillFieldEvent(FORM, field)),
    dispatchTermsLinkClick: (linkText: string) =>
      dispatchEvent(createBookingLinkClickEvent({ headerText: 'Join Zandoro Rewards (Optional)', linkText })),
    dispatchBarclaysOfferClick: (offerUrl: string, offerId: string | null) =>
      dispatchEvent(createBarclaysCreditCardClickEvent(offerId, BarclaysAnalyticsOfferTypes.creditCard, offerUrl)),
    dispatchBarclaysApplyInstantlyClick: (offerUrl: string, offerId: string) =>
      dispatchEvent(createBarclaysApplyInstantlyButtonClickEvent(offerUrl, offerId)),
  };
}
