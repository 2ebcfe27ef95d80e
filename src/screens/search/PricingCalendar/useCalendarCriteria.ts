/*
 * Gathers from the store whose prices the calendar asks for, as one set of criteria or two.
 * Without a special rate only the standard set is returned, and a caller can tell from the missing
 * special set that none was chosen.
 */
import { getSpecialRatesParams } from '@/booking/rates/specialRateCodes';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { SpecialRateType } from '@/content/constants';
import type { CalendarRetrieveCriteria } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';

/**
 * The dates are left out because the year is asked for in parts, and each request adds its own.
 */
export type CalendarCriteria = Omit<CalendarRetrieveCriteria, 'stayDateRangeStart' | 'stayDateRangeEnd'>;

/** Whose prices to ask for, but for the dates: at the standard rate, and at the special one when one is chosen. */
export function useCalendarCriteria(): { standard: CalendarCriteria; special?: CalendarCriteria } {
  const appConfig = useAppConfig();
  const changedStayHotel = useAppSelector(booking.selectHotelCode);
  // An empty code also falls through to the hotel of the changed stay, which ?? would not do.
  const hotelCode = useAppSelector(booking.selectSelectedProperty)?.hotelCode || changedStayHotel;
  const adultCount = useAppSelector(booking.selectAdults);
  const childCount = useAppSelector(booking.selectChildren);
  const roomTypeNumberOfUnits = useAppSelector(booking.selectRoomCount);
  const rateType = useAppSelector(booking.selectPricingCalendarSpecialRateType);
  const ratePlanCode = useAppSelector(booking.selectPricingCalendarRatePlanCode);
  const coupon = useAppSelector(booking.selectCoupon);

  const party = { hotelCode, adultCount, childCount, roomTypeNumberOfUnits };
  const standard = ratePlanCode ? { ...party, ratePlanCode } : party;
  if (rateType === SpecialRateType.STANDARD) return { standard };
  // Built from the party and not from the standard set, so ratePlanCode isn't passed on to it.
  return { standard, special: getSpecialRatesParams(party, rateType, appConfig, coupon) };
}
