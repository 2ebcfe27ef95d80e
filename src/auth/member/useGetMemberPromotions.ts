import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { diff, isInFuture } from '@/content/dates/compareDates';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberPromotion } from '@/services/member/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady } from '@/store/slices/appSlice';
import { setPromotionEndDates } from '@/store/slices/loyaltySlice';

import { useCredentials } from '../useCredentials';

const TEN_MINUTES_MS = 10 * 60_000;
const noPromotions: MemberPromotion[] = [];

export interface PromotionsSummary {
  registeredCount: number;
  /** Whole days until the next registration ends; null when none does. */
  soonestExpiryDays: number | null;
}

export function calculatePromotionsSummary(promotions: readonly MemberPromotion[]): PromotionsSummary {
  const ends = promotions.map(({ registerEndDateTime }) => registerEndDateTime ?? '').filter(isInFuture);
  const days = ends.map((end) => diff(Date.now(), end).days);
  return { registeredCount: promotions.length, soonestExpiryDays: days.length > 0 ? Math.min(...days) : null };
}

export const buildPromotionEndDateMap = (promotions: readonly MemberPromotion[]): Record<string, string> =>
  Object.fromEntries(
    promotions.flatMap(({ promotionCode, registerEndDateTime }) =>
      promotionCode && registerEndDateTime ? [[promotionCode, registerEndDateTime]] : [],
    ),
  );

/** The promotions of the signed-in member. A caller's own `enabled` takes the place of the sign-in. */
export function useGetMemberPromotions({ enabled }: { enabled?: boolean } = {}) {
  const dispatch = useAppDispatch();
  const { user, accessToken, refreshToken } = useCredentials();
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const memberNumber = user?.membership_number ?? null;
  const { data, isLoading, isError } = useQuery({
    queryKey: [QueryKeys.GET_MEMBER_PROMOTIONS, memberNumber],
    queryFn: () => loyaltyService.getMemberPromotions(),
    enabled: areClientsReady && (enabled ?? Boolean(memberNumber && accessToken && refreshToken)),
    staleTime: TEN_MINUTES_MS,
  });

  useEffect(() => {
    if (data) dispatch(setPromotionEndDates(buildPromotionEndDateMap(data)));
  }, [data, dispatch]);

  const promotions = data ?? noPromotions;
  return { promotions, summary: calculatePromotionsSummary(promotions), isLoading, isError };
}
