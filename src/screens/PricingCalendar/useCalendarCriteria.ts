/*
 * Gathers from the store everything a request for calendar prices needs except its dates: the
 * hotel, the party and the special rate. Because each value is selected from the store, a change
 * to one of them yields new criteria on the next render.
 */
import { getSpecialRatesParams } from '@/booking/rates/specialRateCodes';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { SpecialRateType } from '@/content/constants';
import type { CalendarRetrieveCriteria } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';

type Criteria = Omit<CalendarRetrieveCriteria, 'stayDateRangeStart' | 'stayDateRangeEnd'>;

/** Whose prices to ask for, but for the dates. */
export function useCalendarCriteria(): Criteria {
  const appConfig = useAppConfig();
  const changedStayHotel = useAppSelector(booking.selectHotelCode);
  // The selected property comes first. An empty code counts as missing too, since || is used and
  // not ??.
  const hotelCode = useAppSelector(booking.selectSelectedProperty)?.hotelCode || changedStayHotel;
  const adultCount = useAppSelector(booking.selectAdults);
  const childCount = useAppSelector(booking.selectChildren);
  const roomTypeNumberOfUnits = useAppSelector(booking.selectRoomCount);
  const rateType = useAppSelector(booking.selectPricingCalendarSpecialRateType);
  const ratePlanCode = useAppSelector(booking.selectPricingCalendarRatePlanCode);
  const coupon = useAppSelector(booking.selectCoupon);

  // A rate plan left in the store is ignored unless the rate type is STANDARD; the other types
  // reach getSpecialRatesParams without it.
  const isPlanAsked = ratePlanCode && rateType === SpecialRateType.STANDARD;
  const party = { hotelCode, adultCount, childCount, roomTypeNumberOfUnits };
  return getSpecialRatesParams(isPlanAsked ? { ...party, ratePlanCode } : party, rateType, appConfig, coupon);
}
