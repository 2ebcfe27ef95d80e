/*
 * Draws one hotel of the results and decides when that row may skip a redraw. The card and the
 * comparison both ask isFavorite and isPending, so a row reacts to the heart it shows and not to
 * the whole map. The comparison is a hoisted function declaration, which lets memo take it before
 * its place in the module is reached.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FavoritesMap, memberPreferencesUtil } from '@/auth/member/useGetMemberPreferences';
import type { SearchResultProperty } from '@/booking/search/types';
import { PropertyCard } from '@/components/PropertyCard/PropertyCard';
import { theme } from '@/components/theme/theme';

export interface ListCardProps {
  item: SearchResultProperty;
  onPress: (property: SearchResultProperty, isPriceCalendar?: boolean) => void;
  testID: string;
  favoritePropertiesMap: FavoritesMap;
  onWishlistPress: (property: SearchResultProperty) => void;
  isFavoriteHotelPending: (hotelCode: string) => boolean;
  isRateLoading: boolean;
  brandIconUrl?: string | null;
  onCarouselIndexChange?: (previousIndex: number, index: number) => void;
  /** Keeps showing what it shows. */
  isWaiting?: boolean;
}

const isFavorite = ({ favoritePropertiesMap, item }: ListCardProps): boolean =>
  memberPreferencesUtil.getFavoritePropertyFromMap(favoritePropertiesMap, item.hotelCode);

const isPending = ({ isFavoriteHotelPending, item }: ListCardProps): boolean => isFavoriteHotelPending(item.hotelCode);

/** One row of the results. */
export const ListCard = memo(function ListCard(props: ListCardProps) {
  const { item, testID, onPress, onWishlistPress, isRateLoading, brandIconUrl, onCarouselIndexChange } = props;
  return (
    <View style={styles.cell} testID={testID}>
      <PropertyCard
        brandIconUrl={brandIconUrl}
        isFavorite={isFavorite(props)}
        isRateLoading={isRateLoading}
        onCarouselIndexChange={onCarouselIndexChange}
        onPress={onPress}
        onWishlistPress={onWishlistPress}
        property={item}
        wishlistDisabled={isPending(props)}
      />
    </View>
  );
}, arePropertyCardPropsEqual);

/**
 * Goes one level deep: nested arrays and objects must be the same reference to count as equal.
 * Comparing the number of keys catches a field that was added or dropped.
 */
const areFieldsEqual = <T extends object>(a: T, b: T): boolean =>
  a === b ||
  (Object.keys(a).length === Object.keys(b).length &&
    Object.keys(a).every((field) => Object.is(a[field as keyof T], b[field as keyof T])));

/**
 * A search renews the whole list several times, and every heart renews the map of favourites: only the rows whose hotel
 * shows something new are drawn again.
 */
export function arePropertyCardPropsEqual(previous: ListCardProps, next: ListCardProps): boolean {
  // A waiting row keeps its last drawing, even if it is now given another hotel. A first mount is
  // drawn anyway, as memo compares only on updates.
  if (next.isWaiting) return true;
  // The rest, handlers included, is compared by identity, so a new onPress on every render would
  // redraw all rows. Setting isWaiting to false on both sides keeps the end of the wait from
  // counting as a change.
  const { item, favoritePropertiesMap, isFavoriteHotelPending, ...others } = previous;
  const { item: nextItem, favoritePropertiesMap: nextMap, isFavoriteHotelPending: nextPending, ...nextOthers } = next;
  return (
    areFieldsEqual({ ...others, isWaiting: false }, { ...nextOthers, isWaiting: false }) &&
    areFieldsEqual(item, nextItem) &&
    (favoritePropertiesMap === nextMap || isFavorite(previous) === isFavorite(next)) &&
    (isFavoriteHotelPending === nextPending || isPending(previous) === isPending(next))
  );
}

const styles = StyleSheet.create({ cell: { padding: theme.spacing.sm } });
