/*
 * Renders an optional badge above the hotel's name.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { PropertyCardIds } from './PropertyCardIds';

/**
 * Returns a fragment, so badge and name become direct children of the caller's container and its
 * gap applies between them. An empty badge adds no element and thus no gap.
 */
export function HotelName({ badge, name }: { badge: string; name: string }) {
  return (
    <>
      {badge ? (
        <View style={styles.badge} testID={PropertyCardIds.propertyCardBrandBadge}>
          <ZANDText numberOfLines={1} style={styles.badgeText}>
            {badge}
          </ZANDText>
        </View>
      ) : null}
      <ZANDText style={styles.name} testID={PropertyCardIds.propertyCardHotelName}>
        {name}
      </ZANDText>
    </>
  );
}

const { color, cornerRadius, letterSpacing, spacing, typography } = theme;

/**
 * The flex-start alignment keeps the badge as narrow as its text instead of stretching it across
 * the column. A long one stops at the full width and is cut to a single line, whereas the name may
 * wrap.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.sm,
    maxWidth: '100%',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
  },
  badgeText: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.sm,
    lineHeight: spacing.base,
  },
  name: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.base,
    letterSpacing: letterSpacing['016'],
    lineHeight: 18,
  },
});
