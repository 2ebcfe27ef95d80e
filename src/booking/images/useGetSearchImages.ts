/*
 * Fetches the pictures of a list of hotels together and hands them out as a map by property id.
 * The query keeps the plain answer in its cache, and `select` turns it into galleries for whoever
 * reads it. Nothing is requested until there are hotel codes, brands and a locale, and an answer
 * counts as fresh for ten minutes.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { getSearchImages } from '@/content/fetchers/properties';
import { withLog } from '@/content/fetchers/request';
import type { CarouselImage, PropertyImage } from '@/content/images/types';
import { useFocusCheck } from '@/navigation/useSafeIsFocused';
import { QueryKeys } from '@/store/queryKeys';

import { transformSearchImagesToCarouselItems } from './carouselImages';

const TEN_MINUTES_MS = 10 * 60_000;

interface SearchImagesResponse {
  results: {
    propertyId?: string;
    brandId?: string;
    images?: PropertyImage[] | null;
    headlineBadges?: { title?: string | null }[] | null;
  }[];
}

export interface CardGallery {
  images: CarouselImage[];
  headlineBadgeTitle: string | null;
}

/**
 * One shared map, so that readers get the same reference on every render without data.
 */
const noGalleries: ReadonlyMap<string, CardGallery> = new Map();

/**
 * Defined outside the hook: a `select` with a stable identity isn't run again on renders that
 * bring no new data.
 */
const toGalleries = ({ results }: SearchImagesResponse): ReadonlyMap<string, CardGallery> =>
  new Map(
    (results ?? []).flatMap(({ propertyId, images, headlineBadges }) => {
      const headlineBadgeTitle = headlineBadges?.[0]?.title ?? null;
      // An entry without an id could not be looked up. When an id comes twice, the later entry
      // wins.
      return propertyId
        ? [[propertyId, { images: transformSearchImagesToCarouselItems(images), headlineBadgeTitle }]]
        : [];
    }),
  );

function getSearchImagesQuery(hotelCodes: readonly string[], locale: string, brandIds: readonly string[]) {
  // Codes 00123 and 00456 with brands TV and ZR give "TV:00123,ZR:00456"; they are paired by
  // index.
  const propertyId = hotelCodes.map((hotelCode, index) => `${brandIds[index]}:${hotelCode}`).join(',');
  return queryOptions({
    queryKey: [QueryKeys.GET_SEARCH_IMAGES, hotelCodes, locale, brandIds],
    queryFn: ({ signal }) =>
      withLog('Error fetching search images:', () =>
        getSearchImages<SearchImagesResponse>({ propertyId, locale, caller: 'app' }, { signal }),
      ),
    select: toGalleries,
    enabled: hotelCodes.length > 0 && brandIds.length > 0 && locale !== '',
    staleTime: TEN_MINUTES_MS,
    gcTime: TEN_MINUTES_MS,
    retry: 3,
  });
}

/**
 * The pictures of all hotels of a search in one request, by hotel code. The brand codes stand in the order of the hotel
 * codes. A hotel without an entry has no pictures, unless they are still loading.
 */
export function useGetSearchImages(hotelCodes: readonly string[], locale: string, brandIds: readonly string[]) {
  const { data, isLoading, error } = useQuery({
    ...getSearchImagesQuery(hotelCodes, locale, brandIds),
    refetchOnWindowFocus: useFocusCheck(),
  });
  return { galleries: data ?? noGalleries, isLoading, error };
}
