/*
 * Tells whether the hotel has restaurants and amenities worth a card. Dining is judged by the
 * property content, amenities by the hotel record, and both answers follow those sources as they
 * load.
 */
import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { findSection, getRealDiningElements } from '@/booking/property/content/sections';
import { useGetPropertyContent } from '@/booking/property/content/useGetPropertyContent';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import type { ReservationProperty } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** What the hotel has to show. Its pages find there what is asked for here. */
export function useEnhanceYourStayAvailability(property: ReservationProperty | undefined) {
  // Hooks can't be skipped, so without a property they run with empty codes.
  const { propertyCode = '', brandId: brandCode = '' } = property ?? {};
  const locale = useAppSelector(selectLanguage);
  const { data: content } = useGetPropertyContent({ propertyCode, brandCode, locale, caller: 'app' });
  const { hotel } = useHotelRecord(propertyCode);
  // Nothing here reads the result; the call is there for the request.
  useGetPropertyServlet({ hotelCode: propertyCode, brandCode }); // the pictures of its amenities
  // The extractor expects a search answer, so the one hotel is wrapped in a list, which stays
  // empty without a record.
  const { hotelAmenities } = extractAmenitiesFromPropertySearch({ properties: hotel ? [hotel] : [] });
  return {
    hasDining: getRealDiningElements(findSection(content, 'dining')?.elements).length > 0,
    hasAmenities: hotelAmenities.length > 0,
  };
}
