/*
 * Returns a handler that takes rate, room, dates and property from the given booking and opens the
 * rate screen with them. It does nothing unless both rate and room are set.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import type { BookingState } from '@/store/slices/bookingSlice';

/** Opens the details of the booked rate, to be read only. */
export function useNavigateToRateDetailsFromConfirmation(booking: BookingState) {
  const navigation = useNavigation();
  return () => {
    const { selectedRate: rate, selectedRoom: room, selectedProperty } = booking;
    if (!rate || !room) return;
    // Taken from the booking passed in, so the screen is told the dates and room count that belong
    // to this rate.
    const { startDate, endDate, roomCount } = booking;
    navigation.navigate(Screens.RateDetails, {
      rate,
      room,
      roomName: room.roomName,
      readOnly: true,
      stay: { startDate, endDate, roomCount },
      property: selectedProperty ?? undefined,
    });
  };
}
