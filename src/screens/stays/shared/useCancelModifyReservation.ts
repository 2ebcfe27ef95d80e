import { useNavigation } from '@react-navigation/native';

import { resetNavigationToUpcomingStays } from '@/navigation/resets';
import { useAppDispatch } from '@/store/hooks';
import { discardBookingModificationState } from '@/store/slices/bookingSlice';

/** Gives up the change of a stay, which remains as it was booked, and goes back to the stays. */
export function useCancelModifyReservation() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return {
    cancelModifyReservation: () => {
      dispatch(discardBookingModificationState());
      resetNavigationToUpcomingStays(navigation);
    },
  };
}
