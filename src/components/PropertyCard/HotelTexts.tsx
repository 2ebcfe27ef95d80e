/*
 * Stacks the name, the location, a note on rewards and a row with stars and distance in one
 * column. Parts without a value are left out, so the column closes up around them. All of it is
 * inside Hushed, so nothing here can be pressed or is read out by itself.
 */
import { StyleSheet, View } from 'react-native';

import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { HotelName } from './HotelName';
import { Hushed } from './Hushed';
import { PropertyCardIds } from './PropertyCardIds';

interface HotelTextsProps {
  badge: string;
  name: string;
  location: string;
  /** The brand has no part in the loyalty programme. */
  isWithoutRewards: boolean;
  /**
   * Zero means no rating. The ternary below matters: with && the 0 itself would be rendered
   * outside a text element, which React Native doesn't allow.
   */
  rating: number;
  /**
   * Printed as it comes, so it must already hold its unit; an empty string hides it.
   */
  distance: string;
}

/** Who and where the hotel is, and what guests think of it. */
export function HotelTexts({ badge, name, location, isWithoutRewards, rating, distance }: HotelTextsProps) {
  const { t } = useLocale();
  return (
    <Hushed style={styles.column}>
      <HotelName badge={badge} name={name} />
      {location ? (
        <ZANDText style={styles.small} testID={PropertyCardIds.propertyCardLocation}>
          {location}
        </ZANDText>
      ) : null}
      {isWithoutRewards && (
        <ZANDText style={styles.small} testID={PropertyCardIds.propertyCardInfoContainer}>
          {t('book.search.noRewardsAvailable')}
        </ZANDText>
      )}
      <View style={styles.rating}>
        {rating ? (
          <View testID={PropertyCardIds.propertyCardStarRatingLeft}>
            <StarRating condensed rating={rating} size={11} />
          </View>
        ) : null}
        {distance ? <ZANDText style={styles.small}>{distance}</ZANDText> : null}
      </View>
    </Hushed>
  );
}

const { color, letterSpacing, spacing, typography } = theme;

/**
 * Stars and distance share a line while they fit; otherwise the distance wraps below, with rowGap
 * between them.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: spacing.xs },
  small: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.subtitle,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.base,
  },
  rating: { alignItems: 'center', columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.xs },
});
