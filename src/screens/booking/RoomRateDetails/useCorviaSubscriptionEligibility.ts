import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { useGetZrCorviaSubscriptionAmount } from '@/content/deals/useGetZrCorviaSubscriptionAmount';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import type { RoomRate } from '@/services/availability/types';

type Rate = Partial<Pick<RoomRate, 'ratePlanCode'>>;

/** Whether a booking of this rate buys the subscription: only members who are known not to have it. */
export function useCorviaSubscriptionEligibility(rate: Rate | null | undefined) {
  const { isAuthenticated } = useAuthState();
  const { isZandoroRewardsCorvia, isLoading } = useMemberData();
  const isOffered =
    isAuthenticated && !isLoading && isZandoroRewardsCorvia === false && isCorviaRate(rate?.ratePlanCode);
  const amount = useGetZrCorviaSubscriptionAmount(isOffered);
  return {
    showCorviaSubscription: isOffered && amount !== null,
    // It costs the same wherever the hotel is.
    subscriptionPriceFormatted: formatBookingCurrency(amount, 'USD'),
  };
}
