import { useQuery } from '@tanstack/react-query';

import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { zrCorviaSubscriptionAmountQuery } from '@/content/contentQueries';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedRate } from '@/store/slices/bookingSlice';

interface CorviaConditions {
  areMet: boolean;
  /** Why they aren't, once waiting doesn't help. Names a text of the subscription's card. */
  trouble?: 'signInFirst' | 'membershipFailed' | 'priceFailed';
  retry?: () => unknown;
}

/**
 * What the chosen rate wants if it is one of the subscription: nobody buys that for no account, a second time, or without
 * having read its price.
 */
export function useCorviaConditions(): CorviaConditions {
  const isCorvia = isCorviaRate(useAppSelector(selectSelectedRate)?.ratePlanCode);
  const { isAuthenticated } = useAuthState();
  const { isZandoroRewardsCorvia: isSubscriber, isError, refetch } = useMemberData();
  const isSubscribing = isCorvia && isSubscriber === false;
  const price = useQuery({ ...zrCorviaSubscriptionAmountQuery, ...failOffline, enabled: isSubscribing });

  if (!isCorvia) return { areMet: true };
  if (!isAuthenticated) return { areMet: false, trouble: 'signInFirst' };
  if (isSubscriber === undefined)
    return { areMet: false, ...(isError && { trouble: 'membershipFailed', retry: refetch }) };
  if (isSubscriber || price.data !== undefined) return { areMet: true };
  return { areMet: false, ...(price.isError && { trouble: 'priceFailed', retry: price.refetch }) };
}
