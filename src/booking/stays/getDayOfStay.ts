import type { Reservation } from '@/services/reservations/types';
import { getToday } from '@/store/slices/bookingDates';

import { getDayOfNight } from '../dates/sameDayBooking';

/**
 * On which day of the stay its guest is now, "yyyy-MM-dd": today. But the day of arrival lasts until its night is over, as
 * whoever comes after midnight has yet to check in, and to sleep.
 */
export function getDayOfStay({ rooms }: Reservation): string {
  const night = getDayOfNight();
  return rooms.checkInDate === night ? night : getToday();
}
