/*
 * Offers the favourites as they come and as bare id and name pairs; whatever else the hook returns
 * is passed on, spread last.
 */
import { useGetFavoriteHotels } from './useGetFavoriteHotels';

/** The member's favourite hotels as screens take them. */
export function useWishList(limit?: number) {
  const { propertyDataList, ...state } = useGetFavoriteHotels({ limit });
  return {
    wishlistProperties: propertyDataList,
    wishlistPropertiesSimple: propertyDataList.map(({ id, hotelId, hotelName, name }) => ({
      id: id || hotelId || '',
      name: hotelName || name || '',
    })),
    hasWishlistItems: propertyDataList.length > 0,
    ...state,
  };
}
