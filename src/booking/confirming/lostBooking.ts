import type { QueryClient } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { asMember } from '@/auth/session/asMember';
import { DateUtils } from '@/content/dates/DateUtils';
import { readDay } from '@/content/dates/writeDay';
import { writeId } from '@/content/records';
import type { MemberReservationsResponse, Reservation, ReservationRoom } from '@/services/reservations/types';
import { waitAtMost } from '@/services/waitAtMost';
import { type OpenOrder, type OrderedStay, selectBookedNumbers } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { isCancelledReservation, readMemberLists } from '../stays/reservationLists';
import { toFingerprint } from './orderedStay';

const LIMIT_MS = 10_000;

/** The member's stays as they are now. Nothing when nobody says so in time. */
export async function loadStays(queryClient: QueryClient, memberNumber: string) {
  const query = { ...getMemberReservationsQuery(memberNumber), staleTime: 0, networkMode: 'always' } as const;
  const load = asMember(memberNumber, () => queryClient.fetchQuery(query));
  const answer = await waitAtMost(
    LIMIT_MS,
    load.catch(() => undefined),
  );
  return typeof answer === 'object' ? answer : undefined;
}

/** Rooms that no order or change can bring that is yet to be sent. */
export function getKnownNumbers(queryClient: QueryClient, memberNumber = ''): string[] {
  const { queryKey } = getMemberReservationsQuery(memberNumber);
  const { all } = readMemberLists(queryClient.getQueryData(queryKey));
  return [...selectBookedNumbers(store.getState()), ...all.map(({ confirmationNumber }) => confirmationNumber)];
}

/** The list writes some in small letters. */
const isSameCode = (listed: string | undefined, ordered: string): boolean =>
  writeId(listed).toLowerCase() === ordered.toLowerCase();

const isOrdered = ({ ratePlan, rateCode = '', ...room }: ReservationRoom, stay: OrderedStay): boolean =>
  isSameCode(room.propertyCode, stay.hotelId) &&
  readDay(room.checkInDate) === stay.checkIn &&
  readDay(room.checkOutDate) === stay.checkOut &&
  (!room.roomType || isSameCode(room.roomType, stay.roomType)) &&
  (!(ratePlan ?? rateCode) || isSameCode(ratePlan ?? rateCode, stay.ratePlan)) &&
  toFingerprint(room.firstName, room.lastName) === stay.guest;

/**
 * The rooms of an order whose answer was lost, or none unless all of them are there. Stays that the member had before
 * may be just like them.
 */
export function findRecoveredReservation(
  answer: MemberReservationsResponse | undefined,
  { stay, sentOn, knownNumbers }: Omit<OpenOrder, 'id' | 'isHold'>,
): Reservation[] {
  // The guest's date may be a day ahead of the company's.
  const earliest = DateUtils.getTime(DateUtils.subtract(sentOn, { days: 1 }));
  const found = readMemberLists(answer).all.filter(
    (booked) =>
      booked.rooms &&
      !isCancelledReservation(booked) &&
      !booked.isNews && // the answer to another order has brought it
      !knownNumbers.includes(booked.confirmationNumber) &&
      DateUtils.getTime(booked.bookingDate) >= earliest &&
      isOrdered(booked.rooms, stay),
  );
  return found.length === stay.rooms ? found : [];
}
