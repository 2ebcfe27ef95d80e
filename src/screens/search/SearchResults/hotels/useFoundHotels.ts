import { hasRateBadge } from '@/booking/rates/rateBadges';
import { useRateBadgeContext } from '@/booking/rates/useRateBadgeContext';
import { mergePropertiesWithSummaryRetrieve } from '@/booking/search/mergeProperties';
import { useGetMultiPropertySearch } from '@/booking/search/useGetMultiPropertySearch';
import { useGetSummaryRetrieve } from '@/booking/search/useGetSummaryRetrieve';
import { useSummaryRetrieveSearchCriteria } from '@/booking/search/useSummaryRetrieveSearchCriteria';
import type { MultiPropertySearchItem } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

import { useCardGalleries } from './useCardGalleries';
import { useLastFilled } from './useLastFilled';

const noHotels: MultiPropertySearchItem[] = [];

interface Search {
  searchTerm: string;
  radius?: number;
  isPaused: boolean;
}

/** The hotels around the destination, nearest first, with prices and pictures as these arrive. */
export function useFoundHotels({ searchTerm, radius, isPaused }: Search) {
  const bookWithPoints = useAppSelector(selectBookWithPoints);
  const badgeContext = useRateBadgeContext();
  const search = useGetMultiPropertySearch(searchTerm, { radius, isPaused });
  const found = search.isLoading ? noHotels : search.properties;
  const prices = useGetSummaryRetrieve(useSummaryRetrieveSearchCriteria(found.map(({ hotelCode }) => hotelCode)));
  const addGallery = useCardGalleries(found);
  const allProperties = mergePropertiesWithSummaryRetrieve(found, prices.data, bookWithPoints, badgeContext).map(
    addGallery,
  );
  return {
    /** With points these are only the hotels that take them. */
    allProperties,
    /** What filters count over: they can still be changed when a search or a filter leaves nothing. */
    previousAllProperties: useLastFilled(allProperties, !prices.isLoading),
    foundCount: found.length,
    /** No hotel has the special rate that was asked for. Points buy none. */
    isRateMissing:
      badgeContext !== undefined &&
      !bookWithPoints &&
      !allProperties.some(({ ratePlans }) => hasRateBadge(ratePlans, badgeContext)),
    search,
    prices: { isLoading: prices.isLoading, hasFailed: prices.pricesFailed, retry: prices.retryPrices },
  };
}

export type FoundHotels = ReturnType<typeof useFoundHotels>;
