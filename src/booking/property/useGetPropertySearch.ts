import { useQuery } from '@tanstack/react-query';

import { bookingService } from '@/services/bookingService';
import type { PropertySearchResponse } from '@/services/search/types';
import { QueryKeys } from '@/store/queryKeys';

const MINUTE_MS = 60_000;

export interface PropertySearchParams {
  propertyId: string;
  language: string;
  /** "mobile". */
  channelId: string;
  isOverviewNeeded?: boolean;
  isRoomAmenitiesNeeded?: boolean;
  isAmenitiesNeeded?: boolean;
}

const emptyAnswer: Partial<PropertySearchResponse> = {};

/** Screens that read a hotel without asking for it look it up under this key. */
export const getPropertySearchKey = ({
  propertyId,
  language,
  channelId,
  isOverviewNeeded = false,
  isRoomAmenitiesNeeded = false,
  isAmenitiesNeeded = false,
}: PropertySearchParams) =>
  [
    QueryKeys.GET_PROPERTY_SEARCH,
    { propertyId, language, channelId, isOverviewNeeded, isRoomAmenitiesNeeded, isAmenitiesNeeded },
  ] as const;

/** Everything that the search index knows of one hotel; `data.properties` is missing until it has come. */
export function useGetPropertySearch(params: PropertySearchParams, { enabled = true } = {}) {
  const queryKey = getPropertySearchKey(params);
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey,
    queryFn: () => bookingService.getPropertySearch(queryKey[1]),
    enabled: enabled && Boolean(params.propertyId && params.language && params.channelId),
    retry: false,
    staleTime: 3 * MINUTE_MS,
    gcTime: 2 * MINUTE_MS,
  });
  return { data: data ?? emptyAnswer, isLoading, isError, refetch };
}
