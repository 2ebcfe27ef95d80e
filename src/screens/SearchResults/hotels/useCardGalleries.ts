import type { CarouselImage } from '@/booking/images/types';
import { useGetSearchImages } from '@/booking/images/useGetSearchImages';
import { getBrandData } from '@/booking/property/getBrandData';
import type { PricedProperty, SearchResultProperty } from '@/booking/search/types';
import type { MultiPropertySearchItem } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** The same for all, so that a card without pictures isn't drawn again. */
const noImages: CarouselImage[] = [];

/** The only codes that the gallery knows. */
const isNumbered = ({ hotelCode }: { hotelCode: string }): boolean => /^\d+$/.test(hotelCode);

/** Asks for the pictures of all hotels at once; gives what puts them on a hotel's card. */
export function useCardGalleries(found: readonly MultiPropertySearchItem[]) {
  const language = useAppSelector(selectLanguage);
  const asked = found.filter(isNumbered);
  const { galleries, isLoading } = useGetSearchImages(
    asked.map(({ hotelCode }) => hotelCode),
    language.toLowerCase(),
    asked.map(({ brand, brandTier }) => getBrandData(brand ?? '', brandTier ?? '').toLowerCase()),
  );
  return (property: PricedProperty): SearchResultProperty => {
    const gallery = galleries.get(property.hotelCode);
    // The hotel's own fields come last: browsers copy a record faster than they add to its copy.
    return {
      cardImages: gallery?.images ?? noImages,
      cardHeadlineBadgeTitle: gallery?.headlineBadgeTitle ?? null,
      isCardImagesLoading: isLoading && isNumbered(property),
      ...property,
    };
  };
}
