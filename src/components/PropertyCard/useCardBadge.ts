/*
 * Picks the one short text that stands as a badge on a card, fetching the hotel's amenities only
 * when the property brings none.
 */
import { extractAmenityCodesFromProperty } from '@/booking/property/extractAmenityCodesFromProperty';
import { useGetPropertySearch } from '@/booking/property/useGetPropertySearch';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { CardHotel } from './types';

/** The hotel's headline, or else the first of its amenities that cards show. An empty headline hides both. */
export function useCardBadge(property: CardHotel, headline: string | null): string {
  const language = useAppSelector(selectLanguage);
  const { showOnlyConfigInfo } = useAppConfig();
  const search = { propertyId: property.hotelCode, language, channelId: 'mobile', isAmenitiesNeeded: true };
  const { data } = useGetPropertySearch(search, { enabled: !property.filterAmenities });
  // Compares with null because '' is an answer too: it returns no badge, while null moves on to
  // the amenities.
  if (headline !== null) return headline;
  const codes = extractAmenityCodesFromProperty(property.filterAmenities ? property : data.properties?.[0]);
  // The configuration's order decides: if it lists A before B, a hotel with B and A shows A.
  return showOnlyConfigInfo.find(({ code }) => code !== undefined && codes.includes(code))?.displayText ?? '';
}
