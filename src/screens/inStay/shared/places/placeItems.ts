/*
 * Turns places from the search service into the flat items that a carousel and a map draw. Both
 * mappings go through toItem, which fills gaps so that a card has a picture, an address to open
 * and texts that may be empty but never undefined. The map mapping also drops places without a
 * position.
 */
import { fallbackImageUris } from '@/components/ZANDImage/fallbackImageUris';
import { getMapSearchAddress } from '@/platform/maps/mapUtils';
import type { FoursquarePlace } from '@/services/places/foursquareService';

/** The service cuts its photos to any size that the address names. */
const FOURSQUARE_PHOTO_SIZE = '300x200';

export interface PlaceCarouselItem {
  id: string;
  title: string;
  description: string;
  imageUrl: string;
  actionUrl: string;
  /** In metres, from the middle of the search. */
  distance?: number;
  rating?: number;
  /** One to four dollar signs. */
  priceLevel?: string;
  category: string;
}

export interface PlaceMapItem extends PlaceCarouselItem {
  latitude: number;
  longitude: number;
}

function getPhoto({ photos }: FoursquarePlace): string {
  const { prefix, suffix } = photos?.[0] ?? {};
  return prefix && suffix ? prefix + FOURSQUARE_PHOTO_SIZE + suffix : fallbackImageUris.property;
}

/**
 * Uses || so that empty strings and zeros fall through like missing values: a price of 0 gives no
 * price level, 3 gives '$$$', and a distance of 0 is left out.
 */
function toItem(place: FoursquarePlace): PlaceCarouselItem {
  const { name, website, location, price, categories } = place;
  const category = categories?.[0]?.short_name || categories?.[0]?.name || '';
  return {
    id: place.fsq_place_id,
    title: name,
    description: place.description || category,
    imageUrl: getPhoto(place),
    actionUrl: website || getMapSearchAddress(`${name} ${location?.formatted_address ?? ''}`),
    distance: place.distance || undefined,
    rating: place.rating,
    priceLevel: price ? '$'.repeat(price) : undefined,
    category,
  };
}

export const mapPlacesToCarouselItems = (places: readonly FoursquarePlace[]): PlaceCarouselItem[] => places.map(toItem);

/** Only places that say where they are. */
export const mapPlacesToMapItems = (places: readonly FoursquarePlace[]): PlaceMapItem[] =>
  places.flatMap((place) => {
    const { latitude, longitude } = place;
    // The loose comparison catches null and undefined but keeps 0.
    return latitude == null || longitude == null ? [] : [{ ...toItem(place), latitude, longitude }];
  });
