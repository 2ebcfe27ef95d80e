/*
 * Builds reservations from the request, the answer and the booking as it stood at sending, and
 * writes them into the query cache under the key of the member number. A member's stays change
 * through tellStayNews, a guest's are set directly under the key of an empty number. The caller
 * gets the same reservations back, taken out of their items.
 */
import type { QueryClient } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { tellStayNews } from '@/auth/member/stayNews';
import type { ConfirmReservationRequest, ConfirmReservationResponse, Reservation } from '@/services/reservations/types';
import type { BookingState } from '@/store/slices/bookingSlice';

import { getDaysBetween } from '../dates/useDates';
import { getStayAmounts } from '../stays/stayAmounts';
import { buildOptimisticReservation, mergeHotels, mergeOptimisticReservation } from './bookedStay';

interface BookedStay {
  request: ConfirmReservationRequest;
  response: ConfirmReservationResponse;
  /** As it was when the order was sent. */
  booking: BookingState;
  memberNumber?: string;
}

/** Puts what has just been booked among the member's stays, before the service lists it. */
export function showBookedStay(
  queryClient: QueryClient,
  { request, response, booking, memberNumber = '' }: BookedStay,
): Reservation[] {
  const { selectedProperty, selectedRate: rate, selectedRoom: room } = booking;
  // Without a chosen hotel there is nothing to build from: the cache stays as it is and the caller
  // gets an empty list.
  if (!selectedProperty) return [];
  const nights = getDaysBetween(String(request.checkInDate), String(request.checkOutDate));
  // Without a rate no amounts are passed at all, while a rate that lacks its total or its tax
  // counts that part as 0.
  const items = buildOptimisticReservation(request, response, selectedProperty, rate?.currencyCode, {
    ...(rate &&
      getStayAmounts(
        { beforeTax: rate.totalAmountBeforeTax ?? 0, tax: rate.totalTaxAmount ?? 0 },
        { nights, rooms: booking.roomCount },
      )),
    roomTitle: room?.roomName,
    roomDesc: room?.roomDescription,
    rateDesc: rate?.ratePlanName,
  });
  const { queryKey } = getMemberReservationsQuery(memberNumber);
  if (memberNumber) tellStayNews(queryKey, (stays) => mergeOptimisticReservation(stays, items));
  else queryClient.setQueryData(queryKey, (cached) => mergeHotels(cached, items));
  return items.map(({ reservation }) => reservation);
}
