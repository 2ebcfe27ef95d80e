import { isAxiosError } from 'axios';

import { DateUtils } from '@/content/dates/DateUtils';
import { isUnanswered } from '@/services/http/isUnanswered';
import type {
  ConfirmReservationRequest,
  MemberReservationsResponse,
  Reservation,
  ReservationRoom,
} from '@/services/reservations/types';

import { isCancelledReservation } from '../stays/reservationLists';

const GATEWAY_TIMEOUT = 504;

/**
 * Whether the room may be booked although the request failed: a gateway gave up waiting, or the connection broke, as it
 * does when a phone puts the app to sleep. A refusal books nothing.
 */
export function isRecoverableConfirmReservationError(failure: Error): boolean {
  if (isAxiosError(failure) && failure.response) return failure.response.status === GATEWAY_TIMEOUT;
  return isUnanswered(failure) || /^WireMock request timeout after \d+ms$/.test(failure.message);
}

type Field = string | number | boolean | null | undefined;
const toText = (value: Field): string => String(value ?? '');
const toDay = (date: Field): string => DateUtils.normalizeDateFormat(toText(date));
const toName = (name: Field): string => toText(name).trim().toLowerCase();

const isOrdered = (room: ReservationRoom, request: ConfirmReservationRequest): boolean =>
  room.propertyCode === request.hotelId &&
  toDay(room.checkInDate) === toDay(request.checkInDate) &&
  toDay(room.checkOutDate) === toDay(request.checkOutDate) &&
  (!room.roomType || room.roomType === request.roomTypeCode) &&
  (!(room.ratePlan ?? room.rateCode) || (room.ratePlan ?? room.rateCode) === request.ratePlanCode) &&
  toName(room.firstName) === toName(request.customerFirstName) &&
  toName(room.lastName) === toName(request.customerLastName);

/**
 * The rooms of an order whose answer was lost, or none unless all of them are there. Stays that the member had before
 * may be just like them.
 */
export function findRecoveredReservation(
  { body }: MemberReservationsResponse,
  request: ConfirmReservationRequest,
  knownNumbers: readonly string[] = [],
): Reservation[] {
  const all = 'reservations' in body ? (body.reservations.all ?? []) : [];
  const found = all.filter(
    (stay) =>
      stay.rooms &&
      !isCancelledReservation(stay) &&
      !knownNumbers.includes(stay.confirmationNumber) &&
      DateUtils.isSameDay(stay.bookingDate, DateUtils.now) &&
      isOrdered(stay.rooms, request),
  );
  return found.length === Number(request.noOfRooms ?? 1) ? found : [];
}
