/*
 * Gives components a hotel's servlet data through React Query, with fallbacks in place of what
 * hasn't come or isn't there. `fetchPropertyServlet` does the loading and reshaping; the language
 * comes from the store and is part of the key, so switching it starts a separate entry.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import type { BadgeImage, CarouselImage } from '@/content/images/types';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { fetchPropertyServlet, type PropertyServletData } from './propertyServlet';

const MINUTE_MS = 60_000;
const LONGEST_DELAY_MS = 30_000;

interface Hotel {
  hotelCode: string;
  /** As `getBrandData` gives it. */
  brandCode: string;
}

export const getPropertyServletQuery = ({ hotelCode, brandCode }: Hotel, language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_SERVLET, { hotelCode, brandCode, language }],
    queryFn: ({ signal }) => fetchPropertyServlet({ hotelCode, brandCode, language }, signal),
    staleTime: 10 * MINUTE_MS,
    gcTime: 2 * MINUTE_MS,
    retry: 1,
    // Doubles from one second up to the cap: 0 failures give 1000 ms, 5 would give 32000 and are
    // cut to 30000. With a single retry only the first wait occurs.
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_DELAY_MS),
    refetchOnWindowFocus: false,
    ...failOffline,
  });

/**
 * Kept outside the hook so that the fallbacks are the same arrays on every render and don't set
 * off effects or memos that depend on them.
 */
const noImages: CarouselImage[] = [];
const noBadges: BadgeImage[] = [];
const noHeadlines: NonNullable<PropertyServletData['fullPropertyData']['headlineBadges']> = [];

/** A hotel's pictures, awards and introduction in the guest's language. */
export function useGetPropertyServlet(hotel: Hotel, { enabled = true } = {}) {
  const { data, isLoading, isError, refetch } = useQuery({
    ...getPropertyServletQuery(hotel, useAppSelector(selectLanguage)),
    enabled: enabled && hotel.hotelCode !== '' && hotel.brandCode !== '',
  });
  // `propertyIntro` is the document's own intro, whose texts may be null, not the filled-in one
  // that `PropertyServletData` carries under the same name.
  return {
    images: data?.images ?? noImages,
    badgeImages: data?.badgeImages ?? noBadges,
    calloutCardImages: data?.calloutCardImages ?? noImages,
    propertyIntro: data?.fullPropertyData.intro ?? null,
    fullPropertyData: data?.fullPropertyData ?? null,
    headlineBadges: data?.fullPropertyData.headlineBadges ?? noHeadlines,
    isLoading,
    isError,
    refetch,
  };
}
