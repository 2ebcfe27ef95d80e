import type { QueryClient } from '@tanstack/react-query';

import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from '@/auth/member/useGetMemberProfile';
import { selectLanguage } from '@/store/slices/appSlice';
import type { BookingState } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import type { PlacedOrder } from './placeOrder';

/**
 * An order whose answer was lost may have brought the subscription, and nobody pays for it twice: the member's profile is
 * read afresh. While nobody can say, this fails, and nothing is sent.
 */
export async function withoutSecondSubscription<Order extends PlacedOrder & { booking: BookingState }>(
  queryClient: QueryClient,
  order: Order,
): Promise<Order> {
  const { request, booking, memberNumber: memberIdentifier } = order;
  if (!request.includeCorvia || !memberIdentifier) return order;
  const params = { ...getDefaultMemberProfileParams(selectLanguage(store.getState())), memberIdentifier };
  const query = { ...getMemberProfileQueryConfig(params, true), staleTime: 0, networkMode: 'always' } as const;
  if (!(await queryClient.fetchQuery(query)).isZandoroRewardsCorvia) return order;
  return {
    ...order,
    request: { ...request, includeCorvia: false },
    booking: { ...booking, corviaTermsAccepted: false },
  };
}
