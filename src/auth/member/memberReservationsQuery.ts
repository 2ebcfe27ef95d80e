import { queryOptions } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';
import type { MemberReservationsResponse, ReservationProperty } from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';

const MINUTE_MS = 60_000;

/** How the service writes that an address names no state. */
const NO_STATE = '**';

const clearState = (hotel: ReservationProperty): ReservationProperty =>
  hotel.propertyState === NO_STATE ? { ...hotel, propertyState: '' } : hotel;

async function loadMemberReservations(): Promise<MemberReservationsResponse> {
  const answer = await loyaltyService.getMemberReservations();
  const hotels = 'property' in answer.body && answer.body.property;
  if (!hotels) return answer;
  const property = Object.fromEntries(Object.entries(hotels).map(([code, hotel]) => [code, clearState(hotel)]));
  return { ...answer, body: { ...answer.body, property } };
}

export const getMemberReservationsQuery = (memberNumber: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS, memberNumber],
    queryFn: loadMemberReservations,
    staleTime: 20 * MINUTE_MS,
    gcTime: 25 * MINUTE_MS,
    retry: 1,
    retryDelay: 1000,
  });
