import { useGetSearchImages } from '@/booking/images/useGetSearchImages';
import { getBrandData } from '@/booking/property/getBrandData';
import type { PricedProperty, SearchResultProperty } from '@/booking/search/types';
import type { CarouselImage } from '@/content/images/types';
import type { MultiPropertySearchItem } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** The same for all, so that a card without pictures isn't drawn again. */
const noImages: CarouselImage[] = [];

type Hotel = Pick<MultiPropertySearchItem, 'hotelCode' | 'brand' | 'brandTier'>;

const getBrandId = ({ brand, brandTier }: Hotel): string =>
  getBrandData(brand ?? '', brandTier ?? '')
    .trim()
    .toLowerCase();

/** The gallery knows hotels by brand and number. One that lacks either would cost all the others their pictures. */
const hasGallery = (hotel: Hotel): boolean => /^\d+$/.test(hotel.hotelCode) && /^[\w-]+$/.test(getBrandId(hotel));

/** Asks for the pictures of all hotels at once; gives what puts them on a hotel's card. */
export function useCardGalleries(found: readonly MultiPropertySearchItem[]) {
  const language = useAppSelector(selectLanguage);
  const asked = found.filter(hasGallery);
  const { galleries, isLoading } = useGetSearchImages(
    asked.map(({ hotelCode }) => hotelCode),
    language.toLowerCase(),
    asked.map(getBrandId),
  );
  return (property: PricedProperty): SearchResultProperty => {
    const gallery = galleries.get(property.hotelCode);
    // The hotel's own fields come last: browsers copy a record faster than they add to its copy.
    return {
      cardImages: gallery?.images ?? noImages,
      cardHeadlineBadgeTitle: gallery?.headlineBadgeTitle ?? null,
      isCardImagesLoading: isLoading && hasGallery(property),
      ...property,
    };
  };
}
