import { queryOptions } from '@tanstack/react-query';

import { asRecords, writeId } from '@/content/records';
import { assertAccepted } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberReservationsResponse, Reservation, ReservationProperty } from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';

import { addStayNews } from './stayNews';

const MINUTE_MS = 60_000;

/** How the service writes that an address names no state. */
const NO_STATE = '**';

const clearState = (hotel: ReservationProperty): ReservationProperty =>
  hotel.propertyState === NO_STATE ? { ...hotel, propertyState: '' } : hotel;

const mapValues = <Value, Result>(record: Readonly<Record<string, Value>>, change: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** A stay without rooms has no dates, no hotel and no guest: nothing could be shown of it. Without numbers it can. */
const readStays = (stays: unknown): Reservation[] =>
  asRecords<Reservation>(stays)
    .filter(({ rooms }: Partial<Reservation>) => rooms)
    .map((stay) => ({
      ...stay,
      confirmationNumber: writeId(stay.confirmationNumber),
      itineraryNumber: writeId(stay.itineraryNumber),
    }));

async function loadMemberReservations(): Promise<MemberReservationsResponse> {
  const answer = await loyaltyService.getMemberReservations();
  if (!('reservations' in answer.body)) {
    // Members without stays have no lists, but neither has a refusal. It may stand around the body or in it.
    assertAccepted(answer.body);
    return assertAccepted(answer);
  }
  const { property: hotels, reservations: lists } = answer.body;
  const property = mapValues({ ...hotels }, clearState);
  const reservations = { all: [], ...mapValues({ ...lists }, readStays) };
  return { ...answer, body: { ...answer.body, property, reservations } };
}

export const getMemberReservationsQuery = (memberNumber: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS, memberNumber],
    queryFn: async ({ queryKey }) => addStayNews(queryKey, await loadMemberReservations()),
    staleTime: 20 * MINUTE_MS,
    gcTime: 25 * MINUTE_MS,
    retry: 1,
    retryDelay: 1000,
  });
