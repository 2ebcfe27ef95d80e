/*
 * Loads the first few hotels of a brand and merges, for each, two records: the content record with
 * pictures, brand and badges, and the search record with name, place and rating. References are
 * parsed first, then two lists of queries run in the same order, so that a hotel's two records are
 * matched by position. The content record decides whether a hotel appears at all; the search
 * record only adds to it.
 */
import { queryOptions, useQueries } from '@tanstack/react-query';

import { deriveHeadlineBadges } from '@/booking/property/badges/deriveBadges';
import { useGetAllBadges } from '@/booking/property/badges/useGetAllBadges';
import { extractAmenityCodesFromProperty } from '@/booking/property/extractAmenityCodesFromProperty';
import type { PropertyServletDocument } from '@/booking/property/propertyServlet';
import { getPropertySearchQuery } from '@/booking/property/useGetPropertySearch';
import { getGenericPropertyServlet } from '@/content/fetchers/properties';
import { toPlainText } from '@/content/markup/toPlainText';
import type { PropertySearchResult } from '@/services/search/types';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

/**
 * Applied before loading: with five references the first three are asked for, and one that fails
 * is not replaced by the fourth.
 */
const FEATURED_HOTEL_LIMIT = 3;
const MINUTE_MS = 60_000;
/**
 * A record counts as fresh for ten minutes while in use, but is dropped from the cache after five
 * minutes without a user. A failed request is not repeated.
 */
const lifetime = { staleTime: 10 * MINUTE_MS, gcTime: 5 * MINUTE_MS, retry: false };

interface HotelReference {
  brandCode: string;
  hotelCode: string;
}

/** "TV:00123", or "00123" for a hotel of the brand itself. */
export function parseHotelReference(reference: string, ownBrandCode: string): HotelReference {
  // Only a missing colon means the brand's own hotel. "TV:" yields an empty hotel code instead,
  // which keeps both queries below disabled.
  const [first = '', second] = reference.split(':');
  return second === undefined ? { brandCode: ownBrandCode, hotelCode: first } : { brandCode: first, hotelCode: second };
}

/** The record as it comes. The hotel's own page keeps another form of it, under a key that differs from this one. */
const getServletRecordQuery = ({ brandCode, hotelCode }: HotelReference, language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_SERVLET, hotelCode, brandCode, language],
    queryFn: () => getGenericPropertyServlet<PropertyServletDocument>({ brandCode, hotelCode, language }),
    enabled: brandCode !== '' && hotelCode !== '',
    ...lifetime,
    ...failOffline,
  });

/**
 * `enabled` and `lifetime` come after the spread so that they win over whatever the shared search
 * query sets under the same names.
 */
const getSearchRecordQuery = ({ hotelCode }: HotelReference, language: string) => ({
  ...getPropertySearchQuery({ propertyId: hotelCode, language, channelId: 'mobile' }),
  enabled: hotelCode !== '',
  ...lifetime,
});

/** The hotels that a brand puts forward. One that can't be loaded is left out. */
export function useFeaturedHotels(featuredHotelIds: readonly string[], brandCode: string) {
  const language = useAppSelector(selectLanguage);
  const badges = useGetAllBadges();
  const references = featuredHotelIds
    .slice(0, FEATURED_HOTEL_LIMIT)
    .map((reference) => parseHotelReference(reference, brandCode));
  const servlets = useQueries({ queries: references.map((hotel) => getServletRecordQuery(hotel, language)) });
  const searches = useQueries({ queries: references.map((hotel) => getSearchRecordQuery(hotel, language)) });
  // `index` counts all servlet queries, also those without data, so the search record still
  // belongs to the right hotel when an earlier one is left out. A failed search leaves the hotel
  // in, without name, place and rating. `isLoading` waits for every query; a disabled one does not
  // count as loading.
  return {
    properties: servlets.flatMap(({ data }, index) =>
      data ? [toFeaturedHotel(data, searches[index]?.data?.properties?.[0], badges.data ?? [])] : [],
    ),
    isLoading: badges.isLoading || [...servlets, ...searches].some((query) => query.isLoading),
    error: servlets.find((query) => query.error)?.error,
  };
}

/**
 * Derived from the mapping below, so a field added there reaches the card's type by itself.
 */
export type FeaturedHotel = ReturnType<typeof toFeaturedHotel>;

/**
 * Absent values become undefined rather than empty text or zero. A city with a state gives
 * "Austin, TX", a city alone "Austin", and a state alone no location. A rating of 0 counts as
 * none, so the card shows no "0.0". Of the derived badges only the first is used, and only if text
 * remains once its markup is gone.
 */
function toFeaturedHotel(
  { propertyId = '', images, brand, headlineBadges }: PropertyServletDocument,
  found: PropertySearchResult | undefined,
  badges: Parameters<typeof deriveHeadlineBadges>[1],
) {
  const [badge] = deriveHeadlineBadges(headlineBadges ?? [], badges, extractAmenityCodesFromProperty(found));
  return {
    propertyId,
    title: found?.hotelName,
    location: found?.city ? [found.city, found.state].filter(Boolean).join(', ') : undefined,
    images: images ?? [],
    brand,
    rating: found?.rating && found.rating > 0 ? found.rating : undefined,
    badgeLabel: (badge && toPlainText(badge)) || undefined,
  };
}
