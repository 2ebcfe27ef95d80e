import type { DateValue } from '@/content/dates/parseDate';
import type {
  MemberReservationsResponse,
  Reservation,
  ReservationLists,
  ReservationProperty,
} from '@/services/reservations/types';

import { isInStay } from './stayWindow';

export const isCancelledReservation = ({ status, rooms }: Reservation): boolean =>
  status === 'Cancelled' || rooms.status === 'Cancelled';

/** Where the hotel of a stay stands in the member's map of hotels. */
export const getPropertyKey = ({ rooms }: Reservation): string => rooms.brandId + rooms.propertyCode;

/** Names a stay across lists. Empty when the service gave it no number at all. */
export const getReservationDedupeKey = ({ confirmationNumber, rooms }: Reservation): string =>
  confirmationNumber || rooms.gnr || '';

/** The first of those with the same key stays, and all without one. */
function keepFirst(reservations: readonly Reservation[], getKey: (reservation: Reservation) => string): Reservation[] {
  const met = new Set<string>();
  return reservations.filter((reservation) => {
    const key = getKey(reservation);
    if (met.has(key)) return false;
    if (key) met.add(key);
    return true;
  });
}

export const dedupeReservationsByConfirmation = (reservations: readonly Reservation[]): Reservation[] =>
  keepFirst(reservations, getReservationDedupeKey);

/** Under way first, then those to come. The lists that show them sort them. */
export const getUpcomingReservations = ({ current = [], future = [] }: Partial<ReservationLists> = {}): Reservation[] =>
  dedupeReservationsByConfirmation([...current, ...future]);

/** The stays that open for guests in the house. */
export function getInStayReservations(
  { all = [], current = [], future = [] }: Partial<ReservationLists>,
  now?: DateValue,
): Reservation[] {
  const stays = [...all, ...current, ...future].filter((stay) => !isCancelledReservation(stay) && isInStay(stay, now));
  return keepFirst(stays, ({ confirmationNumber }) => confirmationNumber);
}

const readBody = (answer: MemberReservationsResponse | undefined) =>
  answer && 'reservations' in answer.body ? answer.body : undefined;

/** Each is there, whatever the service left out. */
export function readMemberLists(answer: MemberReservationsResponse | undefined): Required<ReservationLists> {
  const { all = [], past = [], future = [], cancelled = [], current = [] } = readBody(answer)?.reservations ?? {};
  return { all, past, future, cancelled, current };
}

/** All that they tell, often the same stay in two of them. */
export const flattenMemberLists = (answer: MemberReservationsResponse | undefined): Reservation[] =>
  Object.values(readMemberLists(answer)).flat();

/** The member's stays with other lists and more hotels. Without an answer so far they are all there is. */
export function withMemberLists(
  answer: MemberReservationsResponse | undefined,
  reservations: ReservationLists,
  hotels: Record<string, ReservationProperty>,
): MemberReservationsResponse {
  const body = readBody(answer);
  return {
    success: answer?.success ?? true,
    statusCode: answer?.statusCode ?? 200,
    body: {
      zonRewardsNumber: body?.zonRewardsNumber ?? '',
      channel: body?.channel ?? 'mobile',
      property: { ...hotels, ...body?.property },
      reservations,
    },
  };
}
