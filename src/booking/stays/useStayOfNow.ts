import { DateUtils } from '@/content/dates/DateUtils';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';

import { useClockText } from '../dates/useCalendarDay';
import { getDayOfStay } from './getDayOfStay';
import { getPropertyKey } from './reservationLists';
import { isWithinStayDates } from './stayWindow';

type Hotels = Readonly<Record<string, ReservationProperty | undefined>>;

const endsToday = (stay: Reservation): boolean => DateUtils.isSameDay(stay.rooms.checkOutDate, getDayOfStay(stay));

function findPlace(stays: readonly Reservation[], hotels: Hotels): number {
  const { now } = DateUtils;
  const letsIn = (stay: Reservation) => {
    const { checkInTime } = hotels[getPropertyKey(stay)] ?? {};
    return Boolean(checkInTime) && isWithinStayDates(stay, now, checkInTime);
  };
  const next = stays[0] && endsToday(stays[0]) ? stays.findIndex((stay) => !endsToday(stay) && letsIn(stay)) : 0;
  return Math.max(next, 0);
}

/** The first stay; on its last day the next one, as soon as that hotel lets its guests in. */
export function useStayOfNow(stays: readonly Reservation[], hotels: Hotels = {}): Reservation | undefined {
  return stays[Number(useClockText(() => String(findPlace(stays, hotels))))];
}
