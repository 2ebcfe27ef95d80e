import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { asMember, MemberLeftError } from '@/auth/session/asMember';
import { findOrderBeforeChange } from '@/booking/confirming/earlierOrder';
import { AnswerLostError } from '@/booking/stays/answerLost';
import { useInvalidateReservations } from '@/booking/stays/useInvalidateReservations';
import { useLocale } from '@/content/useLocale';
import { useSecondTry } from '@/screens/booking/shared/useSecondTry';
import { isUnanswered } from '@/services/http/isUnanswered';
import type {
  ModifyReservationResponse,
  Reservation,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import { waitAtMost } from '@/services/waitAtMost';
import { useAppStore } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { type BookingState, selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';
import { clearTrackingParams } from '@/store/slices/deeplinkSlice';

import { type BookedStay, buildModifyReservationRequest } from './buildModifyReservationRequest';
import { getChangeErrorKey } from './changeErrors';
import { changeStay, StayCanceledError } from './changeStay';
import { type SentChange, showChangedStay } from './showChangedStay';

/** How long a guest waits to learn whether the stay was canceled meanwhile. */
const REFRESH_LIMIT_MS = 3000;

export interface ChangedStay {
  response: ModifyReservationResponse;
  /** The choice as it was sent, whatever the guest chooses afterwards. */
  booking: BookingState;
  /** As the lists hold it. */
  reservation?: Reservation;
}

/** Whoever got no answer waits for no lists either. */
const canRefresh = (failure: Error): boolean =>
  !(failure instanceof AnswerLostError || failure instanceof StayCanceledError) && !isUnanswered(failure);

const isKnownAsCanceled = (queryClient: QueryClient, confirmation: string): boolean =>
  queryClient
    .getQueriesData<RetrieveReservationResponse>({ queryKey: [QueryKeys.RETRIEVE_RESERVATION] })
    .some(([, answer]) => answer?.retrieve?.confirmation === confirmation && answer.retrieve.cancellation);

interface ModifyReservationOptions {
  onSuccess: (changed: ChangedStay) => void;
  /** With the words for the guest. */
  onError: (message: string) => void;
}

/** Changes a booked stay to what is chosen. */
export function useModifyReservation(stay: BookedStay, { onSuccess, onError }: ModifyReservationOptions) {
  const queryClient = useQueryClient();
  const { t } = useLocale();
  const store = useAppStore();
  const isSending = useRef(false); // a second press may come before the next render
  const { invalidateReservationsRequests } = useInvalidateReservations();
  const secondTry = useSecondTry('stays.reviewChanges.completeReservation');

  const finish = (response: ModifyReservationResponse, change: SentChange) => {
    store.dispatch(clearTrackingParams());
    const reservation = showChangedStay(queryClient, change, response);
    // Nobody waits for lists that only repeat the confirmation, or for points that paid for the stay before.
    void invalidateReservationsRequests();
    void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    onSuccess({ response, booking: change.booking, reservation });
  };

  const sending = useMutation({
    mutationFn: (change: SentChange) => asMember(change.memberNumber, () => changeStay(queryClient, change)),
    // From here on the stay has changed: no failure may tell the guest otherwise.
    onSuccess: (response, change) => {
      try {
        finish(response, change);
      } catch (error) {
        console.error('[ReviewChanges] After the change:', error);
      }
    },
    onError: async (failure, { request }) => {
      if (failure instanceof MemberLeftError) return;
      // The stay may have been canceled elsewhere, or the room sold: whoever goes back sees how things are now.
      const refresh = invalidateReservationsRequests();
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_DETAIL_RETRIEVE] });
      if (canRefresh(failure)) await waitAtMost(REFRESH_LIMIT_MS, refresh);
      // The review says itself that the stay is canceled. Trying again wouldn't help.
      if (failure instanceof StayCanceledError || isKnownAsCanceled(queryClient, request.confirmation)) return;
      onError(t(getChangeErrorKey(failure)));
    },
    onSettled: () => {
      isSending.current = false;
    },
    gcTime: 0, // it holds the guest's name and address
  });

  const readChange = (): SentChange => {
    const state = store.getState();
    return {
      request: buildModifyReservationRequest(state, stay),
      // An empty date in the state stands for a day.
      booking: { ...state.booking, startDate: selectStartDate(state), endDate: selectEndDate(state) },
      memberNumber: state.auth.user?.membership_number,
    };
  };

  const modifyReservation = () => {
    if (isSending.current) return;
    const change = readChange();
    const send = () => {
      isSending.current = true;
      sending.mutate(change);
    };
    const earlier = findOrderBeforeChange(queryClient, change);
    if (earlier) void secondTry.askFirst(earlier, send);
    else send();
  };
  return {
    modifyReservation,
    isLoading: sending.isPending,
    isLookingUp: secondTry.isLookingUp,
    /** Perhaps under a new number, of which its old one tells nothing. */
    isCanceled: sending.error instanceof StayCanceledError,
  };
}
