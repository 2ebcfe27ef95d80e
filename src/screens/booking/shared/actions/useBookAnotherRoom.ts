import { useNavigation } from '@react-navigation/native';

import type { BookingSeed } from '@/navigation/bookingParams';
import { resetNavigationToStaysTab } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import { clearCurrentStay } from '@/store/slices/bookingSlice';

import { writeBookingSeed } from './writeBookingSeed';

interface BookAnotherRoomSeed extends Omit<BookingSeed, 'roomCount'> {
  shouldClearCurrentStay?: boolean;
}

interface BookAnotherRoomOptions {
  confirmationNumber?: string;
  /** Puts the details of the stay with that number beneath the rooms. */
  resetStackToStayDetails?: boolean;
  /** That stay, for guests without a list in which its page could find it. */
  reservation?: Reservation;
}

/** Opens the rooms of the same hotel for one room more. */
export function useBookAnotherRoom() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const bookAnotherRoom = (
    { shouldClearCurrentStay = false, ...search }: BookAnotherRoomSeed,
    { confirmationNumber, resetStackToStayDetails = false, reservation }: BookAnotherRoomOptions = {},
  ) => {
    const bookingSeed = { ...search, roomCount: 1 };
    writeBookingSeed(dispatch, bookingSeed);
    if (shouldClearCurrentStay) dispatch(clearCurrentStay());
    if (!resetStackToStayDetails || !confirmationNumber) {
      navigation.navigate(Screens.Rooms);
      return;
    }
    const rooms = { name: Screens.Rooms, params: { bookingSeed } };
    resetNavigationToStaysTab(navigation, confirmationNumber, rooms, reservation);
  };
  return { bookAnotherRoom };
}
