/*
 * Gathers what the hotel page shows from the search record, the property servlet, the content, and
 * the lists of icons and badges. The results are merged on each render into one object with shared
 * loading and failure flags. Those flags follow only the servlet and the content, so missing icons
 * or badges neither hold up the page nor mark it as failed.
 */
import {
  addIconIds,
  extractAmenitiesFromPropertySearch,
  selectKeyAmenities,
} from '@/booking/property/amenities/hotelAmenities';
import { useGetAmenitiesIcon } from '@/booking/property/amenities/useGetAmenitiesIcon';
import { deriveImageBadges } from '@/booking/property/badges/deriveBadges';
import { useGetAllBadges } from '@/booking/property/badges/useGetAllBadges';
import { useGetPropertyContent } from '@/booking/property/content/useGetPropertyContent';
import { extractAmenityCodesFromProperty } from '@/booking/property/extractAmenityCodesFromProperty';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { readHotelAlert } from './notice/readHotelAlert';

const MOST_BADGES = 3;

/** What several sources tell of a hotel. Each comes and fails on its own. */
export function useHotelDetails(record: PropertySearchResult, brandCode: string) {
  const { propertyId: hotelCode } = record;
  const locale = useAppSelector(selectLanguage);
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  // The empty list lets the amenities be worked out before the icons have come.
  const { data: icons = [] } = useGetAmenitiesIcon();
  const { data: badges } = useGetAllBadges();
  const servlet = useGetPropertyServlet({ hotelCode, brandCode });
  const content = useGetPropertyContent({ propertyCode: hotelCode, brandCode, locale, caller: 'app' });

  const { hotelAmenities } = extractAmenitiesFromPropertySearch({ properties: [record] });
  // Badges derived from the record's amenities come first, and the servlet's are used only when
  // there are none; the two are never mixed. Five derived badges are cut to the first three.
  const derivedBadges = deriveImageBadges(badges, extractAmenityCodesFromProperty(record), endpoint);
  // The description is given only when the title and the subtitle are there too; otherwise it is
  // an empty string.
  const { title, subtitle, description } = servlet.propertyIntro ?? {};
  // An error while content from before is still held doesn't count as a failure, since the page
  // can go on showing it.
  const hasContentFailed = content.error !== null && !content.data;
  return {
    content: content.data,
    alert: readHotelAlert(content.data?.notifications),
    amenities: selectKeyAmenities(addIconIds(hotelAmenities, icons)),
    badgeImages: (derivedBadges.length > 0 ? derivedBadges : servlet.badgeImages).slice(0, MOST_BADGES),
    description: (title && subtitle && description) || '',
    isLoading: servlet.isLoading || content.isLoading,
    hasFailed: servlet.isError || hasContentFailed,
    // Asks again only for the source that failed and leaves the other's result alone.
    retry: () => {
      if (servlet.isError) void servlet.refetch();
      if (hasContentFailed) void content.refetch();
    },
  };
}
