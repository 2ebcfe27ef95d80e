import { queryOptions, useQuery } from '@tanstack/react-query';

import type { RetrieveReservationRequest } from '@/services/reservations/types';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

import { mayHaveNewNumber } from '../confirming/changes';
import { renewOutdatedLists } from './answeredStay';
import { AnswerLostError } from './answerLost';
import { retrieveStay } from './lookUpStay';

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
      const answer = await retrieveStay(request);
      renewOutdatedLists(client, answer);
      const isOver = !answer.retrieve || answer.retrieve.cancellation;
      if (isOver && mayHaveNewNumber(request.confirmation))
        throw new AnswerLostError('Nobody knows what became of its change');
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
