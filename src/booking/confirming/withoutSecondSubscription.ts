import type { QueryClient } from '@tanstack/react-query';
import { shallowEqual } from 'react-redux';

import { findOrderedSubscription } from '@/auth/member/orderedSubscription';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from '@/auth/member/useGetMemberProfile';
import { t } from '@/content/strings/translate';
import { buildServiceError } from '@/services/errors';
import { isUnanswered } from '@/services/http/isUnanswered';
import { selectLanguage } from '@/store/slices/appSlice';
import type { BookingState } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { describeStay } from './orderedStay';
import { readOrders } from './orders';
import type { PlacedOrder } from './placeOrder';

/** Another order has no answer yet, and may have brought the subscription. The same one again brings no second one. */
function mayHaveBeenBought({ request, memberNumber }: PlacedOrder): boolean {
  const ordered = findOrderedSubscription(memberNumber);
  const order = ordered && readOrders().find(({ id }) => id === ordered.orderId);
  return order !== undefined && !order.isUntouched && !shallowEqual(order.stay, describeStay(request));
}

/**
 * An order whose answer was lost may have brought the subscription, and nobody pays for it twice: the member's profile is
 * read afresh. While it can't be read, this fails, and nothing is sent.
 */
export async function withoutSecondSubscription<Order extends PlacedOrder & { booking: BookingState }>(
  queryClient: QueryClient,
  order: Order,
): Promise<Order> {
  const { request, booking, memberNumber: memberIdentifier } = order;
  if (!request.includeCorvia || !memberIdentifier) return order;
  const params = { ...getDefaultMemberProfileParams(selectLanguage(store.getState())), memberIdentifier };
  const query = { ...getMemberProfileQueryConfig(params, true), staleTime: 0, networkMode: 'always' } as const;
  const profile = await queryClient.fetchQuery(query).catch(failWithReason);
  if (!profile.isZandoroRewardsCorvia && !mayHaveBeenBought(order)) return order;
  return {
    ...order,
    request: { ...request, includeCorvia: false },
    booking: { ...booking, corviaTermsAccepted: false },
  };
}

/** Perhaps the session has ended with this very request. */
function failWithReason(failure: Error): never {
  if (isUnanswered(failure)) throw failure;
  const isSignedIn = store.getState().auth.user !== null;
  const errorMessage = t(isSignedIn ? 'book.booking.corviaSummaryCard.membershipFailed' : 'sso.sessionEnded');
  throw buildServiceError(errorMessage, { errorMessage });
}
