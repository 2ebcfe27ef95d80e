/*
 * Picks the details screen for a reservation, checking for a cancellation before the dates, so
 * that a cancelled stay never shows as past or upcoming.
 */
import { isCancelledReservation } from '@/booking/stays/reservationLists';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { getToday } from '@/store/slices/bookingDates';

/** The page that tells of a stay. */
export function getStayPage(reservation: Reservation) {
  // A stay that ends today or has no check-out date counts as upcoming.
  const { checkOutDate } = reservation.rooms;
  if (isCancelledReservation(reservation)) return Screens.CanceledStayDetails;
  return checkOutDate && checkOutDate < getToday() ? Screens.PastStayDetails : Screens.UpcomingStayDetails;
}
