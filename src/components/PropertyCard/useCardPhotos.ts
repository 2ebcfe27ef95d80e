import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { AssetType } from '@/content/constants';
import type { CarouselImage } from '@/content/images/types';

import type { CardHotel } from './types';

const MOST_PHOTOS = 5;

const toStill = (image: CarouselImage): CarouselImage =>
  image.asset.type === AssetType.MULTIMEDIA ? { ...image, asset: { ...image.asset, type: AssetType.IMAGE } } : image;

/** A hotel's first photos and its headline, which come with the results of a search and are fetched for other cards. */
export function useCardPhotos(property: CardHotel, brandCode: string) {
  const isGiven = property.cardImages !== undefined;
  const fetched = useGetPropertyServlet({ hotelCode: property.hotelCode, brandCode }, { enabled: !isGiven });
  const images = property.cardImages ?? fetched.images;
  return {
    photos: images.slice(0, MOST_PHOTOS).map(toStill),
    arePhotosLoading: isGiven ? (property.isCardImagesLoading ?? false) : fetched.isLoading,
    headline: isGiven ? (property.cardHeadlineBadgeTitle ?? null) : (fetched.headlineBadges[0]?.title ?? null),
  };
}
