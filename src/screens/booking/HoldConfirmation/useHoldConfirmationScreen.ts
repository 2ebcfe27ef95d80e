import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAuthState } from '@/auth/useAuthState';
import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { resetNavigationToAppHome } from '@/navigation/resets';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';
import { endChoice } from '@/store/slices/bookingSlice';

import { useBookedStayActions } from '../shared/actions/useBookedStayActions';
import { useBookingSnapshot } from '../shared/confirmation/useBookingSnapshot';

/** The room that is held, and what its guest can do with it. */
export function useHoldConfirmationScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.HoldConfirmation>>();
  const { confirmationCodes, dateRange } = params;
  const navigation = useNavigation();
  const booking = useBookingSnapshot();
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(endChoice()), [dispatch]); // what is held is chosen no longer
  const actions = useBookedStayActions({
    booking,
    dateRange,
    confirmationNumbers: confirmationCodes,
    isInstantHold: true,
  });
  const dates = useStayRangeDateDisplay({ startDate: dateRange.checkInDate, endDate: dateRange.checkOutDate });

  return {
    ...params,
    ...actions,
    dateRange: { checkInDate: dates.checkInDateFormatted, checkOutDate: dates.checkOutDateFormatted },
    isAuthenticated: useAuthState().isAuthenticated,
    close: () => resetNavigationToAppHome(navigation),
  };
}
