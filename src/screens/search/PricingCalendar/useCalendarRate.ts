import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { isCodeType } from '@/booking/rates/specialRates';
import { useAppStore } from '@/store/hooks';
import {
  selectCoupon,
  selectPricingCalendarSpecialRate,
  selectPricingCalendarSpecialRateType,
  selectSpecialRate,
  selectSpecialRateType,
  setCoupon,
  setPricingCalendarSpecialRate,
  setPricingCalendarSpecialRateType,
} from '@/store/slices/bookingSlice';
import type { AppStore } from '@/store/store';

const readSearchRate = (store: AppStore) => ({
  name: selectSpecialRate(store.getState()),
  type: selectSpecialRateType(store.getState()),
});

const readCalendarRate = (store: AppStore) => ({
  name: selectPricingCalendarSpecialRate(store.getState()),
  type: selectPricingCalendarSpecialRateType(store.getState()),
});

function writeCalendarRate({ dispatch }: AppStore, { name, type }: ReturnType<typeof readCalendarRate>) {
  dispatch(setPricingCalendarSpecialRate(name));
  dispatch(setPricingCalendarSpecialRateType(type));
}

/**
 * The calendar has a special rate of its own, but shares the field for its code with the search. It begins with the rate
 * of the search, and gives the code back at the end: what was applied belongs to the hotel's dates. For a stay that is
 * being changed it begins with the rate picked there, which Apply keeps, code included.
 */
export function useCalendarRate(isChangingStay: boolean) {
  const store = useAppStore();
  const isApplied = useRef(false);
  const [isReady, setIsReady] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const coupon = selectCoupon(store.getState());
      const rate = isChangingStay ? readCalendarRate(store) : readSearchRate(store);
      writeCalendarRate(store, rate);
      setIsReady(true);
      return () => {
        const isKept = isChangingStay && isApplied.current;
        if (!isKept || !isCodeType(readCalendarRate(store).type)) store.dispatch(setCoupon(coupon));
        if (!isKept) writeCalendarRate(store, rate);
      };
    }, [store, isChangingStay]),
  );

  const keepRate = () => {
    isApplied.current = true;
  };
  /** Prices asked for before `isReady` would be those of another rate. */
  return { isReady, keepRate };
}
