import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { withOrderedSubscription } from '@/auth/member/orderedSubscription';
import { asMember, MemberLeftError } from '@/auth/session/asMember';
import { getMemberNumber } from '@/auth/session/session';
import { type Translate, useLocale } from '@/content/useLocale';
import { getFailureBody } from '@/services/errors';
import { getFate, getReason } from '@/services/http/getFate';
import { isUnanswered } from '@/services/http/isUnanswered';
import type { MemberProfileResult } from '@/services/member/types';
import type { ConfirmReservationResponse, Reservation } from '@/services/reservations/types';
import { useAppStore } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { clearTrackingParams } from '@/store/slices/deeplinkSlice';
import { type BookingState, selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';

import { AnswerLostError } from '../stays/answerLost';
import { useInvalidateReservations } from '../stays/useInvalidateReservations';
import { buildConfirmationParams, type CaesarsSubmission } from './buildConfirmationParams';
import { findEarlierOrder } from './earlierOrder';
import { type ConfirmedOrder, placeOrder, type PlacedOrder } from './placeOrder';
import { showBookedStay } from './showBookedStay';
import { withoutSecondSubscription } from './withoutSecondSubscription';

/** Everything that was booked, whatever the guest chooses afterwards. */
export interface ConfirmedBooking {
  /** One for each room. */
  confirmationNumbers: string[];
  reservations: Reservation[];
  booking: BookingState;
  /** The tracking channel that a link brought. */
  channelId: string;
  hasCaesarsSubmission: boolean;
  /** The hotel has something as it was before the guest corrected it. */
  hasFirstDetails: boolean;
  /** Missing when the answer was lost, and the rooms were found among the member's stays. */
  response?: ConfirmReservationResponse;
}

interface Order extends PlacedOrder {
  booking: BookingState;
  submission?: CaesarsSubmission;
}

interface ConfirmReservationOptions {
  isInstantHold?: boolean;
  /** Its failure doesn't undo a booking. */
  onConfirmed: (booking: ConfirmedBooking) => void;
  /** With the words for the guest. */
  onFailed: (message: string) => void;
}

function describeFailure(failure: Error, { isInstantHold, memberNumber, request }: Order, t: Translate): string {
  if (failure instanceof AnswerLostError) {
    if (isInstantHold) return t('book.booking.lostAnswer.hold');
    // The answer to an earlier try may be the lost one, while this try has failed for the card.
    const reason = getFate(failure.cause) === 'untouched' && getReason(getFailureBody(failure.cause));
    if (reason) return `${reason}\n${t('book.booking.lostAnswer.earlier')}`;
    return memberNumber
      ? t('book.booking.lostAnswer.member')
      : t('book.booking.lostAnswer.guest', { email: String(request.customerEmail) });
  }
  if (isUnanswered(failure)) return t('book.search.emptyScreen.noNetworkDescription');
  const unknown = isInstantHold ? 'book.booking.holdSubmissionErrorMessage' : 'common.unknownError';
  return getReason(getFailureBody(failure)) ?? t(unknown);
}

/** The lists of stays only repeat what the confirmation says: it comes with or without them. */
function showStay(queryClient: QueryClient, booked: Parameters<typeof showBookedStay>[1]): Reservation[] {
  try {
    return showBookedStay(queryClient, booked);
  } catch (error) {
    console.error('[Booking] The new stay is not in the lists yet:', error);
    return [];
  }
}

/** Books or holds what is chosen. */
export function useConfirmReservation({ isInstantHold = false, ...options }: ConfirmReservationOptions) {
  const queryClient = useQueryClient();
  const { t } = useLocale();
  const store = useAppStore();
  const isSending = useRef(false); // a second press may come before the next render
  const { invalidateReservationsRequests } = useInvalidateReservations();

  const finish = (confirmed: ConfirmedOrder, order: Order) => {
    const response = 'response' in confirmed ? confirmed.response : undefined;
    const reservations = 'found' in confirmed ? confirmed.found : showStay(queryClient, { ...order, ...confirmed });
    const booked: ConfirmedBooking = {
      confirmationNumbers: confirmed.numbers,
      reservations,
      booking: order.booking,
      channelId: String(order.request.channelId),
      hasCaesarsSubmission: order.submission !== undefined,
      hasFirstDetails: confirmed.hasFirstDetails ?? false,
      response,
    };
    try {
      options.onConfirmed(booked);
    } catch (error) {
      console.error('[Booking] After the confirmation:', error);
    }
    if (response) store.dispatch(clearTrackingParams());
    const profiles = { queryKey: [QueryKeys.GET_MEMBER_PROFILE] } as const;
    const complete = (profile?: MemberProfileResult) => profile && withOrderedSubscription(profile, order.memberNumber);
    queryClient.setQueriesData(profiles, complete); // the next form may come before the profile
    // Nobody waits for lists and points: the confirmation says it all.
    void queryClient.invalidateQueries(profiles);
    void invalidateReservationsRequests();
  };

  const { mutate, isPending } = useMutation({
    mutationFn: async (chosen: Order) => {
      const { memberNumber } = chosen;
      const order = await asMember(memberNumber, () => withoutSecondSubscription(queryClient, chosen));
      return { order, confirmed: await asMember(memberNumber, () => placeOrder(queryClient, order)) };
    },
    // From here on the room is booked: no failure may tell the guest otherwise.
    onSuccess: ({ confirmed, order }) => finish(confirmed, order),
    onError: (failure, order) => {
      if (failure instanceof MemberLeftError) return;
      options.onFailed(describeFailure(failure, order, t));
      // The room may be sold, or cost more by now: whoever goes back sees how things are.
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_DETAIL_RETRIEVE] });
      // It may have been carried out all the same, and have taken points or brought the subscription.
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    },
    onSettled: () => {
      isSending.current = false;
    },
    gcTime: 0, // it holds the guest's name and card
  });

  const readOrder = (submission?: CaesarsSubmission): Order => {
    const state = store.getState();
    return {
      request: buildConfirmationParams(state, { isInstantHold, submission }),
      isInstantHold,
      memberNumber: state.auth.user?.membership_number,
      // An empty date in the state stands for a day.
      booking: { ...state.booking, startDate: selectStartDate(state), endDate: selectEndDate(state) },
      submission,
    };
  };

  return {
    isLoading: isPending,
    /** What to ask before the order is sent, if an earlier one may have booked a room. */
    findEarlierOrder: () => (isSending.current ? undefined : findEarlierOrder(queryClient, readOrder())),
    /** The member is whoever has pressed: the session may have ended since, while a question stood there. */
    confirmReservation: (submission?: CaesarsSubmission, memberNumber = getMemberNumber()) => {
      if (isSending.current) return;
      isSending.current = true;
      mutate({ ...readOrder(submission), memberNumber });
    },
  };
}
