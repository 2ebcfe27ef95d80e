import type { QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { asMember } from '@/auth/session/asMember';
import { DateUtils } from '@/content/dates/DateUtils';
import { readDay } from '@/content/dates/writeDay';
import { isRecord } from '@/content/records';
import { getFailureBody, refusesToken } from '@/services/errors';
import { toFilledText } from '@/services/http/isEmpty';
import { isUnanswered } from '@/services/http/isUnanswered';
import type { MemberReservationsResponse, Reservation, ReservationRoom } from '@/services/reservations/types';
import type { OpenOrder, OrderedStay } from '@/store/slices/ordersSlice';

import { isCancelledReservation, readMemberLists } from '../stays/reservationLists';
import { toFingerprint } from './orders';

const GATEWAY_TIMEOUT = 504;

/** Of whoever stands before the service, and may turn an order away without having shown it to the service. */
const gatewayStatuses = [401, 403, 408, 428, 429, 502, 503, GATEWAY_TIMEOUT];

const getStatus = (failure: unknown) => (isAxiosError(failure) ? failure.response?.status : undefined);

/**
 * Whether the room may be booked although the request failed: a gateway gave up waiting, or the connection broke, as it
 * does when a phone puts the app to sleep. A refusal books nothing.
 */
export function isRecoverableConfirmReservationError(failure: Error): boolean {
  const status = getStatus(failure);
  if (status) return status === GATEWAY_TIMEOUT;
  return isUnanswered(failure) || /^WireMock request timeout after \d+ms$/.test(failure.message);
}

/** The service's own words where it gave a reason. */
export function getReason(body: unknown): string | undefined {
  return isRecord(body) ? (toFilledText(body.errmsg) ?? toFilledText(body.errorMessage)) : undefined;
}

/** Whether the service has looked at the order and books nothing. */
export function isRefused(failure: unknown): boolean {
  const body = getFailureBody(failure);
  const isTurnedAway = gatewayStatuses.includes(getStatus(failure) ?? 0) || refusesToken(body);
  return getReason(body) !== undefined && !isTurnedAway;
}

/** The member's stays as they are now; nothing when nobody can say. */
export const loadStays = (queryClient: QueryClient, memberNumber: string) =>
  asMember(memberNumber, () =>
    queryClient.fetchQuery({ ...getMemberReservationsQuery(memberNumber), staleTime: 0, networkMode: 'always' }),
  ).catch(() => undefined);

const isOrdered = (room: ReservationRoom, stay: OrderedStay): boolean =>
  room.propertyCode === stay.hotelId &&
  readDay(room.checkInDate) === stay.checkIn &&
  readDay(room.checkOutDate) === stay.checkOut &&
  (!room.roomType || room.roomType === stay.roomType) &&
  (!(room.ratePlan ?? room.rateCode) || (room.ratePlan ?? room.rateCode) === stay.ratePlan) &&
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
      !knownNumbers.includes(booked.confirmationNumber) &&
      DateUtils.getTime(booked.bookingDate) >= earliest &&
      isOrdered(booked.rooms, stay),
  );
  return found.length === stay.rooms ? found : [];
}
