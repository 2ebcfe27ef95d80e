import { queryOptions, useQuery } from '@tanstack/react-query';

import { isRecord } from '@/content/records';
import { bookingService } from '@/services/bookingService';
import { buildServiceError, getFailureBody } from '@/services/errors';
import { getFate } from '@/services/http/getFate';
import type { RetrieveReservationRequest, RetrieveReservationResponse } from '@/services/reservations/types';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

import { renewOutdatedLists } from './answeredStay';

/**
 * The service knows no such stay. It says so with a success status or without, and needn't give a reason, though of an order
 * that would prove nothing. One that is broken hasn't looked, whatever it says.
 */
const isNotFound = (body: unknown, { cause }: Error): body is RetrieveReservationResponse =>
  isRecord(body) && body.status === 'Error' && getFate({ data: { ...body, Status: 'Error' }, cause }) === 'refused';

/** That there is no such stay is an answer too, one without `retrieve`: only a request that failed is asked again. */
async function retrieveReservation(request: RetrieveReservationRequest): Promise<RetrieveReservationResponse> {
  try {
    const answer = await bookingService.retrieveReservation(request);
    if (answer.retrieve) return answer;
    throw buildServiceError('Failed to fetch reservation details', answer);
  } catch (failure) {
    const body = getFailureBody(failure);
    if (isNotFound(body, failure as Error)) return body;
    throw failure;
  }
}

/** However it was typed. */
const buildRequest = ({ confirmation = '', firstName = '', lastName = '' }: Partial<RetrieveReservationRequest>) => ({
  confirmation: confirmation.trim().toUpperCase(),
  firstName: firstName.trim(),
  lastName: lastName.trim(),
});

/** One stay by its number and the guest's name. */
export function getRetrieveReservationQuery(params: Partial<RetrieveReservationRequest>) {
  const request = buildRequest(params);
  return queryOptions({
    queryKey: [QueryKeys.RETRIEVE_RESERVATION, request],
    queryFn: async ({ client }) => {
      const answer = await retrieveReservation(request);
      renewOutdatedLists(client, answer);
      return answer;
    },
    retry: 1,
    retryDelay: 1000,
    // A stay that was found in this run is still there without a network.
    gcTime: Number.POSITIVE_INFINITY,
    ...failOffline,
  });
}

/** An answer without `retrieve` means that there is no such stay; `error` that nobody could be asked. */
export function useRetrieveReservation(params: Partial<RetrieveReservationRequest>) {
  const { data, dataUpdatedAt, isLoading, isFetching, error, refetch } = useQuery({
    ...getRetrieveReservationQuery(params),
    enabled: Object.values(buildRequest(params)).every(Boolean),
  });
  return { reservation: data, answeredAt: dataUpdatedAt, isLoading, isFetching, error, fetchReservation: refetch };
}
