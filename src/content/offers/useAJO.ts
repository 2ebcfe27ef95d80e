import { queryOptions, useQuery } from '@tanstack/react-query';

import type { ContentFragment } from '@/services/contentFragments';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectUser } from '@/store/slices/authSlice';

import { fetchOffers, type FragmentOptions, type SurfaceContent } from './fetchOffers';
import type { AJOData } from './journeyOffer';

/** The platform knows by itself whom it speaks to. The member's number keeps one guest's offers from the next. */
export const getAJOQuery = (
  memberNumber: string | undefined,
  surfaceIds: readonly string[],
  options?: FragmentOptions,
) =>
  queryOptions({
    queryKey: [
      QueryKeys.GET_AJO_DATA,
      memberNumber,
      surfaceIds,
      options?.modelIdentifier,
      options?.componentId,
      options?.fields,
    ],
    queryFn: () => fetchOffers(surfaceIds, options),
    staleTime: 0,
    retry: false,
    refetchOnWindowFocus: false, // `useRefreshAJOOnFocusInterval` knows which screen is in sight
  });

interface JourneyContent<Content> {
  /** By the ids as they were given; `null` where there is nothing to show. */
  data: Record<string, Content | null>;
  isLoading: boolean;
  error: Error | null;
  isSuccess: boolean;
  refetch: () => void;
}

/** What the experience platform proposes for these surfaces of the app: offers, or the texts that the offers name. */
export function useAJO(surfaceIds: readonly string[], options: FragmentOptions): JourneyContent<ContentFragment>;
export function useAJO(surfaceIds: readonly string[]): JourneyContent<AJOData>;
export function useAJO(surfaceIds: readonly string[], options?: FragmentOptions): JourneyContent<SurfaceContent> {
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const isEnabled = surfaceIds.length > 0;
  const { data, isLoading, error, isSuccess, refetch } = useQuery({
    ...getAJOQuery(memberNumber, surfaceIds, options),
    enabled: isEnabled,
  });
  return {
    data: data ?? Object.fromEntries(surfaceIds.map((id) => [id, null])),
    isLoading,
    error,
    isSuccess: isSuccess || !isEnabled,
    // Several may ask for the same surface: they share one request.
    refetch: () => void (isEnabled && refetch({ cancelRefetch: false })),
  };
}
