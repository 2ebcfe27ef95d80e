/*
 * Turns one loaded hotel into a small card that can be opened or put on the wishlist. The hotel's
 * code, taken from `propertyId`, ties both actions together: the wishlist is asked and changed by
 * it, and the property screen is opened with it. Pictures and brand icon are resolved against the
 * current environment's endpoint.
 */
import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { PropertyCardSmall } from '@/components/PropertyCardSmall/PropertyCardSmall';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';
import { clearPropertyDates } from '@/store/slices/bookingSlice';

import { createOurBrandsFeaturedHotelCardClickEvent, getFeaturedHotelCardUrl } from '../../shared/ourBrandsEvents';
import type { FeaturedHotel } from './useFeaturedHotels';

export function FeaturedHotelCard({ hotel }: { hotel: FeaturedHotel }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const { isFavorite, toggleFavorite, isLoading } = usePropertyWishlist();

  const { propertyId, images, brand, title = '', rating } = hotel;
  // "TV:00123" gives "00123"; a plain "00123" has no second part and is used as it is.
  const hotelCode = propertyId.split(':')[1] ?? propertyId; // some records name the brand before it
  // Without a picture of category "Main" the first one serves; with no pictures at all this is
  // undefined, hence the `?.` below.
  const picture = images.find(({ category }) => category === 'Main') ?? images[0];
  const isHearted = isFavorite(hotelCode);

  // The analytics event is built from the full `propertyId`, whereas the property screen gets the
  // bare code. The dates are cleared before navigating, so that the screen opens on a store
  // already without them. `cardText` is the hotel's own name and stays empty where the card shows
  // the brand's title instead.
  const open = () => {
    const cardUrl = getFeaturedHotelCardUrl(propertyId);
    dispatchEvent(createOurBrandsFeaturedHotelCardClickEvent({ cardText: title, cardUrl }));
    dispatch(clearPropertyDates()); // they belong to the hotel that was open before
    navigation.navigate(Screens.PropertyOverview, { isAvailable: true, propertyId: hotelCode });
  };
  return (
    <PropertyCardSmall
      badgeLabel={hotel.badgeLabel}
      brandIconUrl={resolveAssetUrl(brand?.shortLogo, endpoint)}
      imageUrl={resolveAssetUrl(picture?.src, endpoint)}
      isFavorite={isHearted}
      location={hotel.location}
      onPress={open}
      onWishlistPress={() => void toggleFavorite(hotelCode)}
      ratingLabel={rating?.toFixed(1)}
      // Without its name a card that can be pressed would say nothing.
      title={title || (brand?.title ?? '')}
      variant="information"
      wishlistAccessibilityLabel={t(`book.search.${isHearted ? 'removeFromFavorites' : 'addToFavorites'}`)}
      wishlistDisabled={isLoading}
    />
  );
}
