/*
 * Joins the two halves of a card: `usePropertyCard` gathers photos and details, and this component
 * decides what of them may be seen and heard. The adjusted details feed both the label of
 * `CardButton` and the visible `HotelDetails`, so the two can't disagree. With `children` the card
 * becomes a stay: it keeps badge and name, and the children take the place of the rest. Callers
 * get their own `property` object back in every callback.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { CardButton } from './CardButton';
import { CardPhotos } from './CardPhotos';
import { getCardLabel, getStayLabel } from './cardLabel';
import { HotelDetails } from './HotelDetails';
import { HotelName } from './HotelName';
import { Hushed } from './Hushed';
import { SearchResultsIds } from './SearchResultsIds';
import type { CardHotel, PropertyCardProps } from './types';
import { usePropertyCard } from './usePropertyCard';

/** One hotel: its photos, who and where it is, and what a night costs. */
export function PropertyCard<Hotel extends CardHotel>({
  property,
  onPress,
  isFavorite = false,
  onWishlistPress,
  wishlistDisabled = false,
  shareEnabled = false,
  onSharePress,
  brandIconUrl = null,
  onCarouselIndexChange,
  onHeroImagePressAnalytics,
  hideAvailability = false,
  hideLocation = true,
  isRateLoading = false,
  testID,
  children,
}: PropertyCardProps<Hotel>) {
  const { t } = useLocale();
  // Has to stay above the early return: a hotel can gain or lose its price between renders, and
  // React needs the same hooks in the same order each time.
  const hotel = usePropertyCard(property, isRateLoading);
  // The overrides come after the spread so that they win. Price, tag and total go together: with
  // the price alone removed, a hotel with a total would still show it. When `hideAvailability` is
  // false, spreading `false` adds nothing.
  const details = {
    ...hotel.details,
    ...(hideAvailability && { price: undefined, rateTag: null, total: undefined }),
    location: hideLocation ? '' : hotel.details.location,
  };
  // A search with points shows no hotels that take none. Favourites and stays are no search.
  if (!details.price && !hideAvailability && !children) return null;

  // Shared by the card's button and its photos. It passes no second argument, which is how
  // `onPress` tells the hotel from its price calendar.
  const open = () => onPress(property);
  const openPriceCalendar = () => onPress(property, true);
  return (
    <View style={styles.card}>
      <View style={styles.body}>
        <CardButton
          isDisabled={wishlistDisabled && !children} // a stay opens whatever becomes of its heart
          label={children ? getStayLabel(details) : getCardLabel(details, t)}
          onPress={open}
          onPriceCalendarPress={hideAvailability || children ? undefined : openPriceCalendar}
          testID={testID ?? SearchResultsIds.searchResultsPropertyCard(property.hotelName)}
        />
        {children ? (
          <>
            <Hushed>
              <HotelName badge={details.badge} name={details.name} />
            </Hushed>
            {children}
          </>
        ) : (
          <HotelDetails
            details={details}
            onPriceCalendarPress={openPriceCalendar}
            onSharePress={() => onSharePress?.(property)}
            sharedProperty={shareEnabled ? property : undefined}
          />
        )}
      </View>
      <CardPhotos
        brandIconUrl={hotel.brandIconUrl ?? brandIconUrl}
        isFavorite={isFavorite}
        isHeartDisabled={wishlistDisabled}
        isLoading={hotel.arePhotosLoading}
        onHeartPress={() => onWishlistPress(property)}
        onIndexChange={onCarouselIndexChange}
        onPress={open}
        onPressAnalytics={() => onHeroImagePressAnalytics?.(property)}
        photos={hotel.photos}
      />
    </View>
  );
}

const { color, cornerRadius, shadows, spacing } = theme;

const styles = StyleSheet.create({
  // Those who listen or use the keyboard meet the hotel before its photos and its heart.
  card: {
    ...shadows.cardSubtle,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'column-reverse',
  },
  body: { gap: spacing.sm, padding: spacing.md, paddingTop: spacing.xl },
});
