import { getAssetAddress } from '@/platform/assets/getAssetAddress';

import { fallbackImageSources } from './staticImages';

const { property, rooms, dining, furnished } = fallbackImageSources;

/** The fallback pictures as addresses, for places that take no image source. */
export const fallbackImageUris = {
  property:
    getAssetAddress(property) || '/content/dam/property-images/en-us/zn/us/az/phoenix/10001/10001_exterior_view_1.jpg',
  rooms: getAssetAddress(rooms) || '/content/dam/property-images/en-us/zn/us/az/phoenix/10001/10001_guest_room_1.jpg',
  dining: getAssetAddress(dining) ?? '',
  furnished: getAssetAddress(furnished) ?? '',
};
