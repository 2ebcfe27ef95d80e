/*
 * Prepares the booking slice for choosing another room in the same hotel, then opens the rooms.
 * The hook returns a function that does this on a press, or undefined while the hotel has no name.
 * Hotel, destination, rate, dates and the current stay are all written before the navigation, so
 * the next screen finds them in place.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { useAppStore } from '@/store/hooks';
import {
  chooseSpecialRate,
  selectCoupon,
  selectEndDate,
  selectPricingCalendarSpecialRate,
  selectPricingCalendarSpecialRateType,
  selectStartDate,
  setCurrentStay,
  setDestination,
  setPropertyDates,
  setSelectedProperty,
} from '@/store/slices/bookingSlice';
import type { CurrentStay } from '@/store/types/currentStay';

import { buildSelectedPropertyFromStay } from '../shared/details/buildSelectedPropertyFromReservation';
import type { StayDetailsData } from '../shared/details/useStayDetails';

interface StayToChange {
  reservation: Reservation;
  details: StayDetailsData;
  stay: CurrentStay;
}

/** Goes on to the hotel's rooms. Missing until the hotel is known. */
export function useOpenRooms({ reservation, details, stay }: StayToChange): (() => void) | undefined {
  const navigation = useNavigation();
  const store = useAppStore();
  const { dispatch } = store;
  const { propertyName: name } = details;
  // An empty name counts as unknown too. The hooks stand above this return, since their number
  // must be the same at each render.
  if (!name) return undefined;
  return () => {
    // Read at the press rather than at render, so the latest choice counts. Rate and dates come
    // from this one snapshot, and the dispatches below can't alter them halfway.
    const state = store.getState();
    const rate = {
      specialRate: selectPricingCalendarSpecialRate(state),
      specialRateType: selectPricingCalendarSpecialRateType(state),
      coupon: selectCoupon(state),
    };
    const dates = { startDate: selectStartDate(state), endDate: selectEndDate(state) };
    dispatch(setSelectedProperty(buildSelectedPropertyFromStay(reservation, details)));
    dispatch(setDestination({ mainText: name, description: name, secondaryText: '' }));
    // The search keeps the rate for other dates, which the guest may still choose among the rooms.
    dispatch(chooseSpecialRate({ target: 'search', ...rate }));
    // The dates are stored together with the rate that was chosen for them.
    dispatch(setPropertyDates({ ...dates, ...rate }));
    // Unlike the dates, `stay` is the one from the last render: it describes the booking, not the
    // new choice.
    dispatch(setCurrentStay(stay));
    const { confirmationNumber } = reservation;
    navigation.navigate(Screens.Rooms, { fromModifyStay: true, confirmationNumber });
  };
}
