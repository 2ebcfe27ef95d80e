/*
 * Reads the held booking from the route's parameters and adds the actions its guest can take. The
 * parameters are the source for the room, the hotel and the codes, so the screen doesn't depend on
 * what has been selected since.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { useAuthState } from '@/auth/useAuthState';
import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { getStayRooms } from '@/booking/stays/useOtherRooms';
import { resetNavigationToAppHome } from '@/navigation/resets';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { useBookedStayActions } from '../shared/actions/useBookedStayActions';

/** The room that is held, and what its guest can do with it. */
export function useHoldConfirmationScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.HoldConfirmation>>();
  const { booking, confirmationCodes, dateRange } = params;
  const navigation = useNavigation();
  // The actions need the dates as they came in the parameters; the formatted ones are made for
  // display alone.
  const actions = useBookedStayActions({
    booking,
    dateRange,
    confirmationNumbers: confirmationCodes,
    stayRooms: getStayRooms(confirmationCodes, booking.roomCount),
    isInstantHold: true,
  });
  const dates = useStayRangeDateDisplay({ startDate: dateRange.checkInDate, endDate: dateRange.checkOutDate });

  // The order matters: dateRange must follow the spread parameters, or the unformatted dates would
  // reach the screen.
  return {
    ...params,
    ...actions,
    dateRange: { checkInDate: dates.checkInDateFormatted, checkOutDate: dates.checkOutDateFormatted },
    isAuthenticated: useAuthState().isAuthenticated,
    close: () => resetNavigationToAppHome(navigation),
  };
}
