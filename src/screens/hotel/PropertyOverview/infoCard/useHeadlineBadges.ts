import { deriveHeadlineBadges } from '@/booking/property/badges/deriveBadges';
import { useGetAllBadges } from '@/booking/property/badges/useGetAllBadges';
import { extractAmenityCodesFromProperty } from '@/booking/property/extractAmenityCodesFromProperty';
import type { PropertyServletDocument } from '@/booking/property/propertyServlet';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import type { PropertySearchResult } from '@/services/search/types';
import type { SelectedProperty } from '@/store/types/selection';

/** What the hotel is proud of, in a few words. Until it answers, what its card knew. */
export function useHeadlineBadges(
  hotel: SelectedProperty,
  record: PropertySearchResult | undefined,
  document: PropertyServletDocument | null,
): string[] {
  const { data: listed = [] } = useGetAllBadges();
  const { showOnlyConfigInfo } = useAppConfig();
  const headlines = document ? document.headlineBadges : [{ title: hotel.cardHeadlineBadgeTitle }];
  return deriveHeadlineBadges(
    headlines ?? [],
    listed.length > 0 ? listed : showOnlyConfigInfo,
    extractAmenityCodesFromProperty(record ?? hotel),
  );
}
