/*
 * Draws the card with a hotel's overall rating above its ratings by category. A missing overall
 * rating becomes 0 before it reaches MainRating, which normalizes it for the stars and derives the
 * displayed value from that. Sub-ratings are handed on as they are, since SubRatings deals with
 * missing ones.
 */
import { StyleSheet, View } from 'react-native';

import { normalizeRatingForDisplay, normalizeStarRating } from '@/components/StarRating/ratings';
import { StarRating } from '@/components/StarRating/StarRating';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { PropertySearchResult } from '@/services/search/types';

import { SubRatings } from './SubRatings';

interface GuestReviewOverviewCardProps {
  rating?: number | null;
  subRatings: PropertySearchResult['subRatings'];
}

/** What all guests together say. */
export function GuestReviewOverviewCard({ rating, subRatings }: GuestReviewOverviewCardProps) {
  const { t } = useLocale();
  return (
    <View
      aria-label={t('book.reviews.accessibility.overview')}
      role="group"
      style={styles.card}
      testID={TEST_IDS.reviews_overview_card_container}
    >
      <MainRating rating={rating ?? 0} />
      <SubRatings subRatings={subRatings} />
    </View>
  );
}

/**
 * Read out as one image: the label carries the displayed value, and the stars are hidden so that
 * they aren't announced a second time.
 */
function MainRating({ rating }: { rating: number }) {
  const { t } = useLocale();
  const stars = normalizeStarRating(rating);
  // Made from stars rather than from rating, so that the number and the stars beside it rest on
  // the same value.
  const value = normalizeRatingForDisplay(stars);
  return (
    <View
      accessibilityLabel={t('book.reviews.accessibility.overallRating', { rating: value })}
      accessibilityRole="image"
      accessible
      style={styles.main}
      testID={TEST_IDS.reviews_overview_card_rating}
    >
      <ZANDText style={styles.value}>{value}</ZANDText>
      <View aria-hidden>
        <StarRating rating={stars} size={28} />
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The main rating's bottom padding equals the card's gap, which puts the dividing line midway
 * between the rating and the categories.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.md,
    gap: spacing.base,
    padding: spacing.lg,
  },
  main: {
    alignItems: 'center',
    alignSelf: 'center',
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    paddingBottom: spacing.base,
  },
  value: { ...typography.fonts.light.normal, color: color.foreground.brand.primary, fontSize: 40 },
});
