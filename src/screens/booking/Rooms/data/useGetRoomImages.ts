/*
 * Loads the photos of a hotel's room types and turns them into a record from room code to carousel
 * images. The hook adds to the shared query options a rule for what to show while a changed list
 * of room types is being fetched.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { transformSearchImagesToCarouselItems } from '@/booking/images/carouselImages';
import type { CarouselImage } from '@/content/images/types';
import type { RoomImages } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { QueryKeys } from '@/store/queryKeys';

const TEN_MINUTES_MS = 10 * 60_000;

interface RoomImagesParams {
  locale: string;
  brandId: string;
  hotelId: string;
  /** Codes of room types. */
  roomTypes: readonly string[];
}

const toStrips = (rooms: readonly RoomImages[]): Record<string, CarouselImage[]> =>
  Object.fromEntries(rooms.map(({ roomId, images }) => [roomId, transformSearchImagesToCarouselItems(images)]));

/**
 * The position of hotelId in the key matters, because placeholderData below reads it by index.
 * Nothing is requested until there is a locale, a brand, a hotel and at least one room type.
 */
const getRoomImagesQuery = ({ locale, brandId, hotelId, roomTypes }: RoomImagesParams) =>
  queryOptions({
    queryKey: [QueryKeys.GET_ROOM_IMAGES, locale, brandId, hotelId, roomTypes],
    queryFn: async () =>
      toStrips(await bookingService.getRoomImages({ brandId, propertyId: hotelId, roomIds: [...roomTypes] })),
    enabled: Boolean(locale && brandId && hotelId) && roomTypes.length > 0,
    staleTime: TEN_MINUTES_MS,
    gcTime: TEN_MINUTES_MS,
    retry: 1,
    retryDelay: 1000,
  });

/** The photos of each room type, by its code. One more or fewer room doesn't take away those that are there. */
export const useGetRoomImages = (params: RoomImagesParams) =>
  useQuery({
    ...getRoomImagesQuery(params),
    // Index 3 of the previous key is its hotelId, after the name, locale and brandId. Photos stay
    // on while the same hotel's room types change, but those of another hotel are dropped.
    placeholderData: (strips, query) => (query?.queryKey[3] === params.hotelId ? strips : undefined),
  });
