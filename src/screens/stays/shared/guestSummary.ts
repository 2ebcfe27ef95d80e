import type { Translate } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';

export const writeCount = (count: number | string, one: string, several: string, t: Translate): string =>
  `${count} ${t(Number(count) === 1 ? one : several)}`;

/** "2 Adults" and "0 Children", as far as the reservation tells them. */
export function buildGuestSummary({ noOfAdults, noOfChildren }: Partial<Reservation['rooms']>, t: Translate): string[] {
  return [
    ...(noOfAdults ? [writeCount(noOfAdults, 'common.adult', 'common.adults', t)] : []),
    ...(noOfChildren ? [writeCount(noOfChildren, 'common.child', 'common.children', t)] : []),
  ];
}

/** The room on one line, its guests on the next. */
export const formatRoomDescription = ({ rooms }: Reservation, t: Translate): string =>
  [rooms.roomTitle, buildGuestSummary(rooms, t).join(', ')].filter(Boolean).join('\n');
