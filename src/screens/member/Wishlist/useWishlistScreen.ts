/*
 * Joins the shown favourites to analytics, the booking store and navigation. `useShownFavorites`
 * decides which hotels are listed and which hearts are off; the handlers here report a press first
 * and then act on it. The screen gets the list state and the handlers in one object.
 */
import { useNavigation } from '@react-navigation/native';

import { createIconClickEvent, IconClickType } from '@/analytics/events/clickEvents';
import { createPropertySelectionEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { convertPropertyToMultiPropertySearchResponse } from '@/booking/favourites/convertPropertyToMultiPropertySearchResponse';
import { isBookableAvailability } from '@/booking/search/availability';
import { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';
import { clearPropertyDates, setSelectedProperty } from '@/store/slices/bookingSlice';

import { useShownFavorites } from './useShownFavorites';

export type WishlistHotel = ReturnType<typeof convertPropertyToMultiPropertySearchResponse>;

/** How the reports write what a hotel lacks. */
const MISSING = '**';

/**
 * `||` rather than `??` also replaces an empty state code and a rating of 0 with the marker.
 */
const describeSelection = (hotel: WishlistHotel) =>
  createPropertySelectionEvent({
    propertyId: hotel.hotelId,
    siteId: hotel.hotelCode,
    tierBrandId: hotel.brandTier,
    propertyName: hotel.hotelName,
    propertyCity: hotel.city,
    propertyState: hotel.stateCode || MISSING,
    propertyCountry: hotel.countryCode,
    propertyPostal: hotel.postalCode,
    propertyTierNumber: hotel.tierNum,
    guestReviewRating: hotel.rating || MISSING,
  });

/** A member's wishlist, and what a press on its cards does. */
export function useWishlistScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  // `changeFavorite` is held back from the result, so that the screen changes hearts through the
  // handler below, with its guard and its report.
  const { changeFavorite, ...shown } = useShownFavorites();

  const handleWishlistPress = ({ hotelId, hotelName }: WishlistHotel) => {
    // A hotel without an id can't be changed, and a second press during a pending change is
    // dropped, without a report.
    if (!hotelId || shown.isFavoriteHotelPending(hotelId)) return;
    // Read before the change, while the set still tells the state that the member pressed on: a
    // pale card is being hearted again, any other is being removed.
    const eventType = shown.unfavoritedIds.has(hotelId) ? 'iconClick' : 'removeIcon';
    dispatchEvent(createIconClickEvent({ type: IconClickType.Heart, property: hotelName, eventType }));
    changeFavorite(hotelId);
  };
  const handleSharePress = ({ hotelName }: WishlistHotel) =>
    dispatchEvent(createIconClickEvent({ type: IconClickType.Share, property: hotelName }));
  // The store is filled before navigating, so the overview finds this hotel selected and no dates
  // of another. The route's `propertyId` is the hotel's code, whereas the selection report sends
  // `hotelId` under that name.
  const handlePropertyPress = (hotel: WishlistHotel) => {
    dispatchEvent(describeSelection(hotel));
    dispatch(setSelectedProperty(hotel));
    dispatch(clearPropertyDates()); // they belong to the hotel that was open before
    const isAvailable = isBookableAvailability(hotel.availabilityStatus);
    navigation.navigate(Screens.PropertyOverview, { isAvailable, propertyId: hotel.hotelCode });
  };
  return { ...shown, handleWishlistPress, handleSharePress, handlePropertyPress };
}
