import {
  createPricingCalendarApplyEvent,
  createPricingCalendarLinkClickEvent,
} from '@/analytics/events/pricingCalendarEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { StayDates } from '@/booking/dates/stayDates';
import { SpecialRateType } from '@/content/constants';
import { DateUtils } from '@/content/dates/DateUtils';
import { useAppStore } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';
import type { RootState } from '@/store/store';

const writeDay = (day: string): string => DateUtils.formatDate(day, 'MMMM do, yyyy');

function createPricingCalendarLinkClickEventParams(state: RootState, { startDate, endDate }: StayDates) {
  const hotel = booking.selectSelectedProperty(state);
  return (
    hotel && {
      checkIn: writeDay(startDate),
      checkOut: writeDay(endDate),
      specialRate: booking.selectPricingCalendarSpecialRateType(state) !== SpecialRateType.STANDARD,
      specialRateType: booking.selectPricingCalendarSpecialRate(state),
      specialRateCode: booking.selectCoupon(state),
      city: hotel.city,
      state: hotel.stateCode,
      zip: hotel.postalCode,
      country: hotel.countryCode,
      propertyId: hotel.hotelCode,
      siteId: hotel.hotelCode,
      brandId: hotel.brand,
      tierBrandId: hotel.brandTier,
      propertyTierNumber: hotel.tierNum ?? undefined,
    }
  );
}

export function usePricingCalendarEvents() {
  const { dispatchEvent } = useAnalytics();
  const store = useAppStore();
  return {
    reportSpecialRates: () =>
      dispatchEvent(
        createPricingCalendarLinkClickEvent(
          'Add Special Rates',
          'app://pricing_calendar/add_special_rates',
          'Pricing Calendar',
        ),
      ),
    reportApply: (dates: StayDates) => {
      const record = createPricingCalendarLinkClickEventParams(store.getState(), dates);
      if (record) dispatchEvent(createPricingCalendarApplyEvent(record));
    },
  };
}
