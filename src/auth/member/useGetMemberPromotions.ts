import { queryOptions, useQuery } from '@tanstack/react-query';

import { diff, isInFuture } from '@/content/dates/compareDates';
import { loyaltyService } from '@/services/loyaltyService';
import { isRegistered } from '@/services/member/getMemberPromotions';
import type { MemberPromotion } from '@/services/member/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady } from '@/store/slices/appSlice';

import { useAuthState } from '../useAuthState';
import { findChallengeLevel } from './challengeLevels';

const TEN_MINUTES_MS = 10 * 60_000;
const noPromotions: MemberPromotion[] = [];

/** Of the offers that the member has registered for; the way to a level is none of them. */
export interface PromotionsSummary {
  registeredCount: number;
  /** Whole days until the first of them ends; null when none does. */
  soonestExpiryDays: number | null;
}

export function calculatePromotionsSummary(promotions: readonly MemberPromotion[]): PromotionsSummary {
  const registered = promotions.filter((promotion) => isRegistered(promotion) && !findChallengeLevel(promotion));
  const ends = registered.map(({ registerEndDateTime }) => registerEndDateTime ?? '').filter(isInFuture);
  const days = ends.map((end) => diff(Date.now(), end).days);
  return { registeredCount: registered.length, soonestExpiryDays: days.length > 0 ? Math.min(...days) : null };
}

/** From the codes of promotions to the ends of their registration. */
export const buildPromotionEndDateMap = (promotions: readonly MemberPromotion[]): Record<string, string> =>
  Object.fromEntries(
    promotions.flatMap(({ promotionCode, registerEndDateTime }) =>
      promotionCode && registerEndDateTime ? [[promotionCode, registerEndDateTime]] : [],
    ),
  );

export const getMemberPromotionsQuery = (memberNumber: string | undefined) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_PROMOTIONS, memberNumber ?? null],
    queryFn: () => loyaltyService.getMemberPromotions(),
    staleTime: TEN_MINUTES_MS,
  });

/** The promotions of the signed-in member. A caller's own `enabled` takes the place of the sign-in. */
export function useGetMemberPromotions({ enabled }: { enabled?: boolean } = {}) {
  const { user, accessToken, refreshToken } = useAuthState();
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const memberNumber = user?.membership_number;
  const { data, dataUpdatedAt, isLoading, isFetching, isError, refetch } = useQuery({
    ...getMemberPromotionsQuery(memberNumber),
    enabled: areClientsReady && (enabled ?? Boolean(memberNumber && accessToken && refreshToken)),
  });
  const promotions = data ?? noPromotions;
  return {
    promotions,
    summary: calculatePromotionsSummary(promotions),
    /** False while nobody knows whether there are any, beside one for which the member has just registered. */
    isKnown: dataUpdatedAt > 0,
    isLoading,
    isFetching,
    isError,
    refetch,
  };
}
