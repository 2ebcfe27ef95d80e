/*
 * Draws a rating either as one star beside a number or as a row of full, half and empty stars.
 * Both forms are a single image to screen readers, with a label made from the rating before any
 * rounding. The number is rounded to one decimal and the row to half stars, so the two forms can
 * differ slightly for the same rating.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { normalizeRatingForDisplay, normalizeStarRating } from './ratings';

export type StarRatingProps = {
  rating: number;
  /**
   * Sets how many empty stars fill up the row; the condensed form uses it only in the label.
   */
  maxStars?: number;
  /**
   * Width and height of each star, in both forms.
   */
  size?: number;
  /** Of the full stars. */
  fill?: string;
  /**
   * Outline of the full stars, and of the condensed star unless that is inverted; empty stars keep
   * the navy outline.
   */
  stroke?: string;
  /**
   * In the condensed form the inverted background is applied after this and wins over a background
   * given here.
   */
  style?: StyleProp<ViewStyle>;
  /** One star beside the value instead of a row of stars. */
  condensed?: boolean;
  /** Light on dark, for the condensed form. */
  invertedCondensed?: boolean;
};

const NAVY = theme.brand.zan.brand1;

export function StarRating({
  rating,
  maxStars = 5,
  size = 16,
  fill = NAVY,
  stroke = NAVY,
  style,
  condensed = false,
  invertedCondensed = false,
}: StarRatingProps) {
  const { t } = useLocale();
  // Made before the forms part, from the unrounded rating: 4.25 is spoken as 4.25 even where 4.3
  // is drawn.
  const label = t('components.starRating.accessibilityLabel', { rating, maxStars });

  if (condensed) {
    // Either the light colour or false. When it is false, the star below falls back to fill and
    // stroke; when inverted, the light colour replaces both.
    const ink = invertedCondensed && theme.color.background.default.lightest;
    return (
      <View
        accessibilityLabel={label}
        accessibilityRole="image"
        accessible
        style={[styles.condensed, style, invertedCondensed && styles.inverted]}
        testID="property-card-star-rating-value"
      >
        <ZANDIcons fill={ink || fill} height={size} icon="star" stroke={ink || stroke} width={size} />
        <ZANDText style={[styles.value, invertedCondensed && styles.invertedValue]}>
          {normalizeRatingForDisplay(rating)}
        </ZANDText>
      </View>
    );
  }

  // A multiple of a half, so the part left after the whole stars is either 0 or 0.5.
  const rounded = normalizeStarRating(rating);
  const full = Math.floor(rounded);
  // With a rating of 3.3, rounded is 3.5 and full is 3, so there is a half star and 5 - 3 - 1 = 1
  // empty one. With 4.2, rounded is 4, there is no half, and 1 star is empty.
  const hasHalf = rounded > full;
  // The limit at 0 keeps the count from going negative when the rating is above maxStars.
  const empty = Math.max(0, maxStars - full - (hasHalf ? 1 : 0));
  return (
    <View accessibilityLabel={label} accessibilityRole="image" accessible style={[styles.row, style]}>
      {Array.from({ length: full }, (_, index) => (
        <ZANDIcons fill={fill} height={size} icon="star" key={`full-${index}`} stroke={stroke} width={size} />
      ))}
      {hasHalf && <ZANDIcons height={size} icon="starHalf" width={size} />}
      {Array.from({ length: empty }, (_, index) => (
        <ZANDIcons fill="transparent" height={size} icon="star" key={`empty-${index}`} stroke={NAVY} width={size} />
      ))}
    </View>
  );
}

const { color, letterSpacing, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.xxs },
  condensed: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: color.background.default.subtle,
    borderRadius: 3,
    flexDirection: 'row',
    gap: spacing.xxs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
  },
  inverted: { backgroundColor: color.background.default.strong },
  value: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.subtitle,
    letterSpacing: letterSpacing['016'],
  },
  invertedValue: { color: color.background.default.lightest },
});
