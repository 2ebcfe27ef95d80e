import { StyleSheet, View } from 'react-native';

import { normalizeRatingForDisplay } from '@/components/StarRating/ratings';
import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface CategoryRatingProps {
  category: string;
  rating: number;
  testID?: string;
  nameTestID?: string;
  valueTestID?: string;
}

/** What guests think of one side of a hotel, read out as one line. */
export function CategoryRating({ category, rating, testID, nameTestID, valueTestID }: CategoryRatingProps) {
  const { t } = useLocale();
  const value = normalizeRatingForDisplay(rating);
  return (
    <View
      accessibilityLabel={t('book.reviews.accessibility.categoryRating', { category, rating: value })}
      accessibilityRole="image"
      accessible
      style={styles.row}
      testID={testID}
    >
      <ZANDText style={styles.category} testID={nameTestID}>
        {category}
      </ZANDText>
      <ZANDText style={styles.value} testID={valueTestID}>
        {value}
      </ZANDText>
      <View aria-hidden>
        <StarRating rating={rating} size={14} />
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  category: { flex: 1, fontSize: typography.fontSizes.base },
  value: {
    ...typography.text.labelSmall,
    color: color.foreground.brand.primary,
  },
});
