import { Pressable, StyleSheet } from 'react-native';

import { Badge } from '@/components/Badge/Badge';
import { normalizeRatingForDisplay, normalizeStarRating } from '@/components/StarRating/ratings';
import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { HotelInfoCardIds } from './HotelInfoCardIds';

interface RatingRowProps {
  rating: number;
  /** Missing while it loads. */
  count?: number;
  onPress?: () => void;
}

/** What guests think of the hotel; leads to what they say. */
export function RatingRow({ rating, count, onPress }: RatingRowProps) {
  const { t } = useLocale();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      testID={HotelInfoCardIds.rating}
    >
      <Badge>
        <ZANDText style={styles.value} testID={HotelInfoCardIds.ratingValue}>
          {normalizeRatingForDisplay(rating)}
        </ZANDText>
        <StarRating fill={BRAND} rating={normalizeStarRating(rating)} size={12} stroke={BRAND} />
      </Badge>
      {count !== undefined && (
        <ZANDText style={styles.count} testID={HotelInfoCardIds.ratingCount}>
          {t('components.hotelInfoCard.ratingCount', { reviews: count })}
        </ZANDText>
      )}
    </Pressable>
  );
}

const { color, spacing, typography } = theme;
const BRAND = color.foreground.brand.primary;

const styles = StyleSheet.create({
  // Larger to touch than to see.
  row: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: spacing.sm,
    marginVertical: -10,
    minHeight: 44,
  },
  pressed: { opacity: 0.7 },
  value: { ...typography.fonts.semiBold.normal, color: BRAND, fontSize: typography.fontSizes.md },
  count: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    textDecorationLine: 'underline',
  },
});
