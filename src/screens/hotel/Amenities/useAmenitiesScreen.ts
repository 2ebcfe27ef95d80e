import { useSelectedHotel } from '@/booking/property/content/useSelectedHotel';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { useAppSelector } from '@/store/hooks';
import { selectAccessibleAmenities, selectHotelAmenities } from '@/store/slices/bookingSlice';

/** What the hotel's page has found out. Only grand hotels introduce themselves here. */
export function useAmenitiesScreen() {
  const { calloutCardImages, fullPropertyData } = useGetPropertyServlet(useSelectedHotel(), { enabled: false });
  const { template, intro, sections, hotelPropertyCards } = fullPropertyData ?? {};
  const isUpscale = template === 'upscale';
  const cards = sections ?? hotelPropertyCards;
  return {
    images: calloutCardImages,
    propertyIntro: isUpscale ? intro : undefined,
    calloutCards: isUpscale && cards && !Array.isArray(cards) ? (cards.calloutCards ?? []) : [],
    hotelAmenities: useAppSelector(selectHotelAmenities),
    accessibleAmenities: useAppSelector(selectAccessibleAmenities),
  };
}
