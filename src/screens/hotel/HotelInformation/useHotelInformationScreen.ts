import { deriveImageBadges } from '@/booking/property/badges/deriveBadges';
import { useGetAllBadges } from '@/booking/property/badges/useGetAllBadges';
import { useSelectedHotel } from '@/booking/property/content/useSelectedHotel';
import { extractAmenityCodesFromProperty } from '@/booking/property/extractAmenityCodesFromProperty';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { removeEditingCharacters } from '@/components/richText/plainText';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

/** What the chosen hotel has won and what it tells of itself, as plain texts. */
export function useHotelInformationScreen() {
  const selected = useSelectedHotel();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const { propertyIntro, badgeImages, isLoading, isError, refetch } = useGetPropertyServlet(selected);
  const { hotel } = useHotelRecord(selected.hotelCode);
  const derived = deriveImageBadges(useGetAllBadges().data, extractAmenityCodesFromProperty(hotel), endpoint);
  return {
    badgeImages: derived.length > 0 ? derived : badgeImages,
    title: removeEditingCharacters(propertyIntro?.title ?? ''),
    subtitle: removeEditingCharacters(propertyIntro?.subtitle ?? ''),
    description: removeEditingCharacters(propertyIntro?.description ?? ''),
    isLoading,
    hasFailed: isError && !propertyIntro,
    retry: refetch,
  };
}
