import type { QueryClient } from '@tanstack/react-query';

import { readDay } from '@/content/dates/writeDay';
import type {
  MemberReservationsResponse,
  Reservation,
  ReservationRoom,
  RetrievedRoom,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';

import { getDaysBetween } from '../dates/useDates';
import { isCancelledReservation, readMemberLists } from './reservationLists';
import { readStayAmounts } from './stayAmounts';

/**
 * As the member's list has it: every field that the app reads of a room. Missing is what the answer leaves out, except
 * points: beside a price they are none then.
 */
export function describeRoom(room: Partial<RetrievedRoom>): Partial<ReservationRoom> {
  const [checkInDate, checkOutDate] = [room.CheckInDate, room.CheckOutDate].map((day) => readDay(day) || undefined);
  const amounts = readStayAmounts(room);
  const told: Partial<ReservationRoom> = {
    checkInDate,
    checkOutDate,
    los: checkInDate && checkOutDate && String(getDaysBetween(checkInDate, checkOutDate)),
    noOfRooms: room.Units?.toString(),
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
  };
  return Object.fromEntries(Object.entries(told).filter(([, value]) => value !== undefined));
}

/** The stay with the dates, party, room and price that the hotel tells of it. */
export function updateStay(stay: Reservation, { retrieve }: RetrieveReservationResponse): Reservation {
  if (!retrieve) return stay;
  const { cancellation: cancellationNumber } = retrieve;
  const status = cancellationNumber ? 'Cancelled' : 'Reserved';
  const room = describeRoom(retrieve.rooms?.[0] ?? {});
  return {
    ...stay,
    status,
    cancellationNumber,
    rooms: { ...stay.rooms, ...room, status, cancellationNumber },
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

/** "63.00" is 63, and no children are none. */
const isSame = (one: string | undefined = '', other: string | undefined = ''): boolean =>
  one === other || Number(one) === Number(other);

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
