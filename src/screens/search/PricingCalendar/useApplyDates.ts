import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useQueryClient } from '@tanstack/react-query';

import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import type { StayDates } from '@/booking/dates/stayDates';
import { isCodeType } from '@/booking/rates/specialRates';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import * as booking from '@/store/slices/bookingSlice';

/** The second part of such a key: one hotel, or those of a search. */
const namesHotel = (criteria: unknown, hotelCode: string): boolean => {
  const codes = (criteria as { hotelCode?: string | string[] } | undefined)?.hotelCode;
  return Array.isArray(codes) ? codes.includes(hotelCode) : codes === hotelCode;
};

const priceQueries: readonly unknown[] = [QueryKeys.GET_SUMMARY_RETRIEVE, QueryKeys.GET_DETAIL_RETRIEVE];

/** Writes the dates, with the special rate at which they were chosen, and goes on to where they count. */
export function useApplyDates({
  fromModifyReservation,
  fromPropertyOverview,
}: RouteParams[typeof Screens.PricingCalendar] = {}) {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const cache = useQueryClient();
  const dispatch = useAppDispatch();
  const store = useAppStore();

  const write = (dates: StayDates) => {
    const state = store.getState();
    const specialRate = booking.selectPricingCalendarSpecialRate(state);
    const specialRateType = booking.selectPricingCalendarSpecialRateType(state);
    // The code of a stay that is being changed stays in the store, where the guest may still replace it.
    const hasOwnCode = isCodeType(specialRateType) && !fromModifyReservation;
    const coupon = hasOwnCode ? booking.selectCoupon(state) : undefined;
    dispatch(booking.setStartDate(dates.startDate));
    dispatch(booking.setEndDate(dates.endDate));
    dispatch(booking.setPropertyDates({ ...dates, specialRate, specialRateType, coupon })); // last: new dates clear it
  };

  return (dates: StayDates) => {
    write(dates);
    const hotelCode = booking.selectSelectedProperty(store.getState())?.hotelCode;
    if (fromModifyReservation) return navigation.goBack();
    if (!hotelCode) return;
    void cache.invalidateQueries({
      predicate: ({ queryKey: [family, criteria] }) => priceQueries.includes(family) && namesHotel(criteria, hotelCode),
    });
    const params = { isAvailable: true, fromPricingCalendar: true, propertyId: hotelCode };
    if (fromPropertyOverview) navigation.popTo(Screens.PropertyOverview, params);
    else navigation.replace(Screens.PropertyOverview, params);
  };
}
