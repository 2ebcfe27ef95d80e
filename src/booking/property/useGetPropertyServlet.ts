import { useQuery } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import type { BadgeImage, CarouselImage } from '../images/types';
import { fetchPropertyServlet, type PropertyServletData } from './propertyServlet';

const MINUTE_MS = 60_000;
const LONGEST_DELAY_MS = 30_000;

interface Hotel {
  hotelCode: string;
  /** As `getBrandData` gives it. */
  brandCode: string;
}

/** Screens that read the entry without asking for it look it up under this key. */
export const getPropertyServletKey = ({ hotelCode, brandCode }: Hotel, language: string) =>
  [QueryKeys.GET_PROPERTY_SERVLET, { hotelCode, brandCode, language }] as const;

const noImages: CarouselImage[] = [];
const noBadges: BadgeImage[] = [];
const noHeadlines: NonNullable<PropertyServletData['fullPropertyData']['headlineBadges']> = [];

/** A hotel's pictures, awards and introduction in the guest's language. */
export function useGetPropertyServlet(hotel: Hotel, { enabled = true } = {}) {
  const queryKey = getPropertyServletKey(hotel, useAppSelector(selectLanguage));
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey,
    queryFn: ({ signal }) => fetchPropertyServlet(queryKey[1], signal),
    enabled: enabled && hotel.hotelCode !== '' && hotel.brandCode !== '',
    staleTime: 10 * MINUTE_MS,
    gcTime: 2 * MINUTE_MS,
    retry: 1,
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_DELAY_MS),
    refetchOnWindowFocus: false,
  });
  return {
    images: data?.images ?? noImages,
    badgeImages: data?.badgeImages ?? noBadges,
    propertyIntro: data?.fullPropertyData.intro ?? null,
    fullPropertyData: data?.fullPropertyData ?? null,
    headlineBadges: data?.fullPropertyData.headlineBadges ?? noHeadlines,
    isLoading,
    isError,
    refetch,
  };
}
