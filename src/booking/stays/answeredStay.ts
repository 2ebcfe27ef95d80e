import type { QueryClient } from '@tanstack/react-query';

import { readDay } from '@/content/dates/writeDay';
import { writeId } from '@/content/records';
import type {
  MemberReservationsResponse,
  Reservation,
  ReservationRoom,
  RetrievedReservation,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';

import { getDaysBetween } from '../dates/useDates';
import { isCancelledReservation, readMemberLists } from './reservationLists';
import { readStayAmounts } from './stayAmounts';

/** Those under the stay's number that aren't canceled. Nothing where the hotel doesn't name them one by one. */
export function countNamedRooms(retrieve?: Partial<RetrievedReservation>): number | undefined {
  const rooms = retrieve?.discreteRooms ?? [];
  return rooms.length > 0 ? rooms.filter(({ cancelConfirmNumber }) => !cancelConfirmNumber).length : undefined;
}

/**
 * As the member's list has it: every field that the app reads of a room. Missing is what the answer leaves out, except
 * points: beside a price they are none then.
 */
export function describeRoom(retrieve: Partial<RetrievedReservation>): Partial<ReservationRoom> {
  const { customer, reservationChannel } = retrieve;
  const room = retrieve.rooms?.[0] ?? {};
  const [checkInDate, checkOutDate] = [room.CheckInDate, room.CheckOutDate].map((day) => readDay(day) || undefined);
  const amounts = readStayAmounts(room);
  const told: Partial<ReservationRoom> = {
    checkInDate,
    checkOutDate,
    los: checkInDate && checkOutDate && String(getDaysBetween(checkInDate, checkOutDate)),
    // Beside the rooms' own names the count may still be that of the order.
    noOfRooms: (countNamedRooms(retrieve) || room.Units)?.toString(),
    noOfAdults: room.nAdults?.toString(),
    noOfChildren: room.nChildren?.toString(),
    roomType: room.roomTypeCode,
    roomTitle: room.Description,
    roomDesc: room.roomTypeDescription,
    ratePlan: room.RatePlanCode,
    rateCode: room.RatePlanCode,
    rateDesc: room.ratePlanName,
    pointsUsed: amounts || room.points ? String(room.points || '') : undefined,
    ...amounts,
    channel: reservationChannel || undefined,
    addressLine: customer?.Address || undefined,
    cityName: customer?.City || undefined,
    state: customer?.State || undefined,
    countryCode: customer?.Country || undefined,
    zip: customer?.PostalCode || undefined,
    phone: customer?.PhoneNumber || undefined,
    email: customer?.Email || undefined,
  };
  return Object.fromEntries(Object.entries(told).filter(([, value]) => value !== undefined));
}

/** The stay with all that the hotel tells of it. */
export function updateStay(stay: Reservation, { retrieve }: RetrieveReservationResponse): Reservation {
  if (!retrieve) return stay;
  const { cancellation: cancellationNumber } = retrieve;
  const status = cancellationNumber ? 'Cancelled' : 'Reserved';
  return {
    ...stay,
    status,
    cancellationNumber,
    rooms: { ...stay.rooms, ...describeRoom(retrieve), status, cancellationNumber },
  };
}

const comparedFields = [
  'checkInDate',
  'checkOutDate',
  'noOfAdults',
  'noOfChildren',
  'roomType',
  'ratePlan',
  'roomRevenue',
  'totalTaxAmount',
] as const satisfies readonly (keyof ReservationRoom)[];

/** "63.00" is 63, no children are none, and the list writes some codes in small letters. */
const isSame = (one: string | undefined = '', other: string | undefined = ''): boolean =>
  writeId(one).toLowerCase() === writeId(other).toLowerCase() || Number(one) === Number(other);

function isOutdated(listed: Reservation, answer: RetrieveReservationResponse): boolean {
  const told = updateStay(listed, answer);
  if (isCancelledReservation(listed) || isCancelledReservation(told))
    return isCancelledReservation(listed) !== isCancelledReservation(told);
  // A list that never tells a field isn't older for that.
  return comparedFields.some((field) => listed.rooms[field] && !isSame(listed.rooms[field], told.rooms[field]));
}

/** Loads the member's stays anew where they tell the stay otherwise than the hotel has just done. */
export function renewOutdatedLists(queryClient: QueryClient, answer: RetrieveReservationResponse): void {
  const isMeant = ({ confirmationNumber }: Reservation) => confirmationNumber === answer.retrieve?.confirmation;
  const entries = queryClient.getQueriesData<MemberReservationsResponse>({
    queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS],
  });
  for (const [queryKey, list] of entries) {
    const listed = Object.values(readMemberLists(list)).flat().find(isMeant);
    if (listed && isOutdated(listed, answer)) {
      void queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false });
    }
  }
}
