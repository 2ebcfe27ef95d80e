import { StyleSheet, View } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { SortDropdown } from './SortDropdown';
import type { ReviewsSort } from './sortOptions';

interface GuestReviewsHeaderProps {
  ratingCount: number;
  selectedSort: ReviewsSort;
  onSortChange: (sort: ReviewsSort) => void;
}

export function GuestReviewsHeader({ ratingCount, selectedSort, onSortChange }: GuestReviewsHeaderProps) {
  const { t } = useLocale();
  return (
    <View style={styles.header} testID={TEST_IDS.reviews_header_container}>
      <ZANDText accessibilityRole="header" style={styles.count}>
        {t('book.reviews.reviewsCount', { count: ratingCount })}
      </ZANDText>
      <View style={styles.box}>
        <SortDropdown
          label={t('book.reviews.sort.sortBy')}
          onSortChange={onSortChange}
          selectedSort={selectedSort}
          testID={TEST_IDS.reviews_sortBy_dropdown}
        />
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { gap: spacing.md },
  count: typography.text.labelLarge,
  box: {
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.sm,
  },
});
