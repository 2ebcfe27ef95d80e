import type { QueryClient } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { getDaysBetween } from '@/booking/dates/useDates';
import {
  buildOptimisticModifiedReservation,
  buildOptimisticModifiedRetrieveReservation,
  mergeOptimisticModifiedReservation,
} from '@/booking/stays/changedStay';
import { patchRetrieveReservationCache } from '@/booking/stays/patchRetrieveReservationCache';
import { getStayAmounts } from '@/booking/stays/stayAmounts';
import type { ModifyReservationRequest, ModifyReservationResponse, Reservation } from '@/services/reservations/types';
import type { BookingState } from '@/store/slices/bookingSlice';

export interface SentChange {
  request: ModifyReservationRequest;
  /** The choice as it was when the change was sent. */
  booking: BookingState;
  /** Missing for a guest, who has no list of stays. */
  memberNumber?: string;
}

function describeChoice({ selectedRate: rate, selectedRoom: room, startDate, endDate, roomCount }: BookingState) {
  const totals = { beforeTax: rate?.totalAmountBeforeTax ?? 0, tax: rate?.totalTaxAmount ?? 0 };
  return {
    ...getStayAmounts(totals, { nights: getDaysBetween(startDate, endDate), rooms: roomCount }),
    roomTitle: room?.roomName,
    roomDesc: room?.roomDescription,
    rateDesc: rate?.ratePlanName,
  };
}

/** Puts the changed stay in place of what it was, wherever the app knows it. Gives its record. */
export function showChangedStay(
  queryClient: QueryClient,
  { request, booking, memberNumber }: SentChange,
  response: ModifyReservationResponse,
): Reservation | undefined {
  const { selectedProperty: property, selectedRate, currentStay } = booking;
  const extras = describeChoice(booking);
  const changed =
    property &&
    buildOptimisticModifiedReservation(request, response, property, selectedRate?.currencyCode, extras, currentStay);
  if (changed && memberNumber) {
    queryClient.setQueryData(getMemberReservationsQuery(memberNumber).queryKey, (cached) =>
      mergeOptimisticModifiedReservation(cached, request.confirmation, changed),
    );
  }
  patchRetrieveReservationCache(queryClient, request.confirmation, (cached) =>
    buildOptimisticModifiedRetrieveReservation(cached, request, response, extras),
  );
  return changed?.reservation;
}
