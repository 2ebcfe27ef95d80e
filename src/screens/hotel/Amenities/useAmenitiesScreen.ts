/*
 * Gathers the amenities page's content from the property servlet's data and from the amenities
 * kept in the store. The hotel's record is asked for only when the store has neither list, and its
 * loading, error and retry become the page's own.
 */
import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useSelectedHotel } from '@/booking/property/content/useSelectedHotel';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { useAppSelector } from '@/store/hooks';
import { selectAccessibleAmenities, selectHotelAmenities } from '@/store/slices/bookingSlice';

/** What the hotel's page has found out, or is still finding out. Only grand hotels introduce themselves here. */
export function useAmenitiesScreen() {
  const selected = useSelectedHotel();
  const { calloutCardImages, fullPropertyData } = useGetPropertyServlet(selected, { enabled: false });
  const stored = {
    hotelAmenities: useAppSelector(selectHotelAmenities),
    accessibleAmenities: useAppSelector(selectAccessibleAmenities),
  };
  // One filled list is enough to count as known; a hotel may well have no accessible amenities
  // listed.
  const isMissing = Object.values(stored).every(({ length }) => length === 0);
  // The empty code stands for no hotel to look up.
  const { hotel, isLoading, isError, refetch } = useHotelRecord(isMissing ? selected.hotelCode : '');
  const { template, intro, sections, hotelPropertyCards } = fullPropertyData ?? {};
  const isUpscale = template === 'upscale';
  // The cards may come as a plain array, which carries no callout cards and so yields an empty
  // list below.
  const cards = sections ?? hotelPropertyCards;
  return {
    images: calloutCardImages,
    propertyIntro: isUpscale ? intro : undefined,
    calloutCards: isUpscale && cards && !Array.isArray(cards) ? (cards.calloutCards ?? []) : [],
    ...(hotel ? extractAmenitiesFromPropertySearch({ properties: [hotel] }) : stored),
    isLoading,
    hasFailed: isError,
    retry: refetch,
  };
}
