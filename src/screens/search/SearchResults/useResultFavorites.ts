import { createIconClickEvent, IconClickType } from '@/analytics/events/clickEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import type { SearchResultProperty } from '@/booking/search/types';

/** The hearts of the results. */
export function useResultFavorites() {
  const { dispatchEvent } = useAnalytics();
  // The list shows each change at once; reading all preferences again would only draw it anew.
  const wishlist = usePropertyWishlist({ skipInvalidation: true });
  const { toggleFavorite, isFavoriteHotelPending, isLoading } = wishlist;

  const handleWishlistPress = ({ hotelCode, hotelName }: SearchResultProperty) => {
    if (!hotelCode || isLoading || isFavoriteHotelPending(hotelCode)) return;
    dispatchEvent(createIconClickEvent({ type: IconClickType.Heart, property: hotelName ?? '' }));
    void toggleFavorite(hotelCode);
  };
  return { ...wishlist, handleWishlistPress };
}
