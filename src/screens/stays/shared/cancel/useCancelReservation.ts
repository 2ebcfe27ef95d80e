import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

import { asMember, MemberLeftError } from '@/auth/session/asMember';
import { getMemberNumber, hasMemberLeft } from '@/auth/session/session';
import { useCredentials } from '@/auth/useCredentials';
import { mayHaveNewNumber } from '@/booking/confirming/changes';
import { renewLostOrders } from '@/booking/confirming/orders';
import { AnswerLostError, failWithoutAnswer } from '@/booking/stays/answerLost';
import {
  applyOptimisticCancellation,
  buildOptimisticCancelledRetrieveReservation,
} from '@/booking/stays/cancelledStay';
import { lookUpStay } from '@/booking/stays/lookUpStay';
import { patchRetrieveReservationCache } from '@/booking/stays/patchRetrieveReservationCache';
import { type Translate, useLocale } from '@/content/useLocale';
import { bookingService } from '@/services/bookingService';
import { getResponseBody } from '@/services/errors';
import { getFate, getReason } from '@/services/http/getFate';
import { getTrimmed } from '@/services/reservations/modifyReservation';
import type { CancelReservationRequest, CancelReservationResponse } from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';
import { useIsSending } from '@/store/useIsSending';

/** Stays whose cancellation got no answer. A later try may be refused or turned away because they are canceled. */
const lostFor = new Set<string>();

async function cancel(request: CancelReservationRequest, client: QueryClient): Promise<CancelReservationResponse> {
  const memberNumber = getMemberNumber();
  const { confirmation, firstName, lastName } = request;
  try {
    return await bookingService.cancelReservation(request);
  } catch (failure) {
    if (hasMemberLeft(memberNumber)) throw failure; // the next one has no business with this stay
    // Its answer may be lost, or somebody else may have canceled it meanwhile.
    const stay = await lookUpStay({ confirmation, firstName, lastName });
    // The member's list may tell what this request doesn't.
    void client.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS] });
    if (stay?.cancellation && !mayHaveNewNumber(confirmation)) {
      lostFor.delete(confirmation);
      return { status: 'OK', cancellation: stay.cancellation };
    }
    const fate = getFate(failure);
    if (fate === 'unknown') lostFor.add(confirmation);
    // It may be carried out later: that the stay stands proves nothing, but with a refusal it does.
    if (fate === 'refused' && stay && !stay.cancellation) lostFor.delete(confirmation);
    if (lostFor.has(confirmation)) failWithoutAnswer(failure);
    throw failure;
  }
}

/** Until the answer is there nothing may take the guest from the screen. */
export const useIsCanceling = (): boolean => useIsSending(QueryKeys.CANCEL_RESERVATION);

/** The service's own words, or nothing where it had none. */
function getMessage(failure: Error, t: Translate): string {
  if (failure instanceof AnswerLostError) return t('stays.upcomingStayDetails.cancellationLost');
  if (!isAxiosError(failure)) return failure.message;
  if (!failure.response) return t('book.search.emptyScreen.noNetworkDescription');
  const body = getResponseBody(failure);
  return getReason(body) ?? getTrimmed(body, 'message') ?? '';
}

/** Cancels a stay. All lists show it as canceled before the caller learns of it. */
export function useCancelReservation(
  onSuccess: (response: CancelReservationResponse) => void,
  onError?: (message: string) => void,
) {
  const queryClient = useQueryClient();
  const { user } = useCredentials();
  const { t } = useLocale();

  const refresh = () => {
    void queryClient.invalidateQueries({ queryKey: [QueryKeys.RETRIEVE_RESERVATION] });
    // Points that paid for the stay are back.
    void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
  };

  const { mutate, isPending } = useMutation({
    mutationKey: [QueryKeys.CANCEL_RESERVATION],
    mutationFn: (request: CancelReservationRequest) => asMember(getMemberNumber(), () => cancel(request, queryClient)),
    onSuccess: (response, request) => {
      renewLostOrders(request);
      applyOptimisticCancellation(queryClient, request, response, user?.membership_number);
      patchRetrieveReservationCache(queryClient, request.confirmation, (cached) =>
        buildOptimisticCancelledRetrieveReservation(cached, request, response),
      );
      refresh();
      onSuccess(response);
    },
    onError: (failure) => {
      if (failure instanceof MemberLeftError) return;
      refresh();
      onError?.(getMessage(failure, t));
    },
  });
  return { cancelReservation: mutate, isLoading: isPending };
}
