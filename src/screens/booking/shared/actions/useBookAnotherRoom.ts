import { useNavigation } from '@react-navigation/native';

import type { BookingSeed } from '@/navigation/bookingParams';
import { resetNavigationToStaysTab } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import { clearCurrentStay, setRoomCount } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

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

/** Opens the rooms of the same hotel for one room more. Without a seed the search goes on as it stands. */
export function useBookAnotherRoom() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const bookAnotherRoom = (
    seed?: BookAnotherRoomSeed,
    { confirmationNumber, resetStackToStayDetails = false, reservation }: BookAnotherRoomOptions = {},
  ) => {
    if (seed) writeBookingSeed(dispatch, { ...seed, roomCount: 1 });
    if (seed?.shouldClearCurrentStay) dispatch(clearCurrentStay());
    dispatch(setRoomCount(1));
    if (!resetStackToStayDetails || !confirmationNumber) {
      navigation.navigate(Screens.Rooms);
      return;
    }
    const { selectedProperty, ...search } = store.getState().booking;
    const { startDate, endDate, adults, children, destination } = search;
    const params = selectedProperty && {
      bookingSeed: { selectedProperty, startDate, endDate, adults, children, destination, roomCount: 1 },
    };
    const rooms = { name: Screens.Rooms, ...(params && { params }) };
    resetNavigationToStaysTab(navigation, confirmationNumber, rooms, reservation);
  };
  return { bookAnotherRoom };
}
