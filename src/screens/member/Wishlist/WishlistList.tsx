import { FlashList } from '@shopify/flash-list';

import { getValidPropertyOrHotelId } from '@/booking/search/availability';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { ListCell } from '@/platform/listCell/ListCell';

import type { useWishlistScreen } from './useWishlistScreen';
import { WishlistCard, type WishlistCardProps } from './WishlistCard';
import { WishlistIds } from './WishlistIds';

type WishlistListProps = Omit<WishlistCardProps, 'record'> &
  Pick<ReturnType<typeof useWishlistScreen>, 'wishlistProperties'>;

/** How many hotels there are, and their cards. */
export function WishlistList({ wishlistProperties, ...card }: WishlistListProps) {
  const { t } = useLocale();
  const gutter = useGutter();
  const count = wishlistProperties.length;
  return (
    <FlashList
      CellRendererComponent={ListCell}
      contentContainerStyle={{ paddingHorizontal: spacing.md + gutter, paddingVertical: spacing.base }}
      data={wishlistProperties}
      keyExtractor={getValidPropertyOrHotelId}
      ListHeaderComponent={
        <ZANDText style={countStyle} testID={WishlistIds.countHeader}>
          {`${count} ${t(count === 1 ? 'wishlist.hotelSingular' : 'wishlist.hotelsPlural')}`}
        </ZANDText>
      }
      // A hotel whose heart is put back moves to the end. The guest stays where they are.
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => <WishlistCard {...card} record={item} />}
      testID={WishlistIds.wishlistScreen}
    />
  );
}

const { color, spacing, typography } = theme;

const countStyle = {
  color: color.foreground.default.secondary,
  fontSize: typography.fontSizes.md,
  paddingBottom: spacing.sm,
  textAlign: 'center',
} as const;
