/*
 * Renders one review as an article, from the rating down to the hotel's answer. The level, the
 * date and the label for screen readers come from useReviewLines, the rest straight from the
 * review. Comment and answer each get an ExpandableText of their own, so they unfold
 * independently.
 */
import { StyleSheet, View } from 'react-native';

import { normalizeRatingForDisplay } from '@/components/StarRating/ratings';
import { StarRating } from '@/components/StarRating/StarRating';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { PropertyReview } from '@/services/search/types';

import { ExpandableText } from './ExpandableText';
import { useReviewLines } from './useReviewLines';

/** What one guest writes, and what the hotel answers. Never the guest's name. */
export function ReviewItem({ review }: { review: PropertyReview }) {
  const { t } = useLocale();
  // The rating is compared with null, so a rating of 0 still appears. The location, the comment
  // and the answer are tested for truthiness, so an empty string leaves them out; they then yield
  // null, because a View can't hold a bare string.
  const { reviewsRating, reviewsMainComment, reviewsMemberLocation, reviewsRapidResponseComment } = review;
  const { level, date, label } = useReviewLines(review);
  return (
    <View aria-label={label} accessible role="article" style={styles.review} testID={TEST_IDS.review_item_container}>
      {reviewsRating != null && (
        <View style={styles.rating} testID={TEST_IDS.review_item_rating}>
          <ZANDText style={styles.value}>{normalizeRatingForDisplay(reviewsRating)}</ZANDText>
          <StarRating rating={reviewsRating} />
        </View>
      )}
      <ZANDText style={styles.level}>{level}</ZANDText>
      {reviewsMemberLocation ? <ZANDText style={styles.line}>{reviewsMemberLocation}</ZANDText> : null}
      {date && <ZANDText style={styles.line}>{date}</ZANDText>}
      {reviewsMainComment ? <ExpandableText containerStyle={styles.comment} text={reviewsMainComment} /> : null}
      {reviewsRapidResponseComment ? (
        <ExpandableText
          containerStyle={styles.response}
          label={t('book.reviews.hotelResponse')}
          text={reviewsRapidResponseComment}
        />
      ) : null}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * Margins add to the container's gap: plain lines are spacing.xs apart, the comment has spacing.xs
 * plus spacing.sm above it, and the answer spacing.xs plus spacing.md.
 */
const styles = StyleSheet.create({
  review: { gap: spacing.xs },
  rating: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, marginBottom: spacing.xs },
  value: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.lg,
  },
  level: typography.text.label,
  line: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
  comment: { marginTop: spacing.sm },
  response: {
    borderLeftColor: color.border.default.subtle,
    borderLeftWidth: 2,
    marginLeft: spacing.xs,
    marginTop: spacing.md,
    paddingLeft: spacing.base,
  },
});
