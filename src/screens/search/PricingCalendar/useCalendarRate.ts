import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { getEffectivePropertySpecialRate } from '@/booking/rates/effectiveStay';
import { isCodeType } from '@/booking/rates/specialRates';
import { useAppStore } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';
import type { RootState } from '@/store/store';
import type { SpecialRateChoice } from '@/store/types/search';

const readSearchRate = (state: RootState): SpecialRateChoice => ({
  specialRate: booking.selectSpecialRate(state),
  specialRateType: booking.selectSpecialRateType(state),
  coupon: booking.selectCoupon(state),
});

/** The rate that was applied here for the dates that still count, else that of the search. */
const readHotelRate = (state: RootState): SpecialRateChoice => ({
  coupon: null,
  ...getEffectivePropertySpecialRate({
    ...readSearchRate(state),
    startDate: booking.selectStartDate(state),
    endDate: booking.selectEndDate(state),
    propertyDates: booking.selectPropertyDates(state),
  }),
});

const readCalendarRate = (state: RootState): SpecialRateChoice => ({
  specialRate: booking.selectPricingCalendarSpecialRate(state),
  specialRateType: booking.selectPricingCalendarSpecialRateType(state),
  coupon: booking.selectCoupon(state),
});

/**
 * The calendar has a special rate of its own, but shares the field for its code with the search. It begins with the rate
 * of the hotel's dates, and gives the search's back at the end: what was applied belongs to those dates. For a stay that
 * is being changed it begins with the rate picked there, which Apply keeps, code included.
 */
export function useCalendarRate(isChangingStay: boolean) {
  const store = useAppStore();
  const isApplied = useRef(false);
  const [isReady, setIsReady] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const write = (rate: SpecialRateChoice) =>
        store.dispatch(booking.chooseSpecialRate({ target: 'pricingCalendar', ...rate }));
      const state = store.getState();
      const first = (isChangingStay ? readCalendarRate : readSearchRate)(state);
      write(isChangingStay ? first : readHotelRate(state));
      setIsReady(true);
      return () => {
        const last = isChangingStay && isApplied.current ? readCalendarRate(store.getState()) : first;
        write(isCodeType(last.specialRateType) ? last : { ...last, coupon: first.coupon });
      };
    }, [store, isChangingStay]),
  );

  const keepRate = () => {
    isApplied.current = true;
  };
  /** Prices asked for before `isReady` would be those of another rate. */
  return { isReady, keepRate };
}
