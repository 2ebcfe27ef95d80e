import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { normalizeRatingForDisplay } from '@/components/StarRating/ratings';
import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { CategoryRating } from '../shared/CategoryRating';
import { PropertyReviewsIds } from './PropertyReviewsIds';

interface ReviewCardProps {
  rating?: number;
  subRatings?: Record<string, number>;
}

/** How guests rate a hotel, as a whole and by category. */
export function ReviewCard({ rating = 0, subRatings = {} }: ReviewCardProps) {
  const { t } = useLocale();
  return (
    <Card>
      <View style={styles.average}>
        <ZANDText style={styles.value} testID={PropertyReviewsIds.averageRating}>
          {normalizeRatingForDisplay(rating)}
        </ZANDText>
        <StarRating rating={rating} size={24} />
      </View>
      {Object.entries(subRatings).map(([name, subRating]) => (
        <CategoryRating
          category={t(`book.propertyReviews.subRatings.${name}`)}
          key={name}
          nameTestID={PropertyReviewsIds.subratingName(name)}
          rating={subRating}
          valueTestID={PropertyReviewsIds.subratingStars(name)}
        />
      ))}
    </Card>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  average: {
    alignItems: 'center',
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'center',
    paddingBottom: spacing.md,
  },
  value: {
    ...typography.fonts.light.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes['2xxl'],
  },
});
