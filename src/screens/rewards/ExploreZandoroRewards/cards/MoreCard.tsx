/*
 * Draws a pressable tile with an arrow and a label, for the end of a row of cards. Its height
 * follows its neighbours: fixed beside picture cards, flexible beside cards with text. The press
 * itself is left to the caller.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { EXPLORE_REWARDS_CAROUSEL_COMPACT_IMAGE_HEIGHT } from './sizes';

interface MoreCardProps {
  /**
   * Serves as both the visible text and the label for screen readers.
   */
  label: string;
  /**
   * Picks between the two height styles below; it changes nothing else.
   */
  onPress: () => void;
  /** Beside cards without words. */
  isLow: boolean;
  testID: string;
}

/** Ends a row, and leads to all that didn't fit in. */
export const MoreCard = ({ label, onPress, isLow, testID }: MoreCardProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, isLow ? styles.low : styles.high, pressed && styles.pressed]}
    testID={testID}
  >
    <ZANDIcons height={24} icon="arrowRight" stroke={theme.color.foreground.brand.link} width={24} />
    <ZANDText style={styles.label}>{label}</ZANDText>
  </Pressable>
);

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The low height is the constant that the brand cards use too, so both stay level if it changes.
 * The high one has flex: 1 to fill its slide, whose height depends on how long the neighbours'
 * texts are, and never goes below 353.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: color.background.default.subtle,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.lg,
    borderWidth: 1,
    gap: spacing.md,
    justifyContent: 'center',
    padding: spacing.base,
  },
  low: { height: EXPLORE_REWARDS_CAROUSEL_COMPACT_IMAGE_HEIGHT },
  high: { flex: 1, minHeight: 353 },
  pressed: { opacity: 0.85 },
  label: {
    ...typography.text.headingTight,
    color: color.foreground.brand.link,
    textAlign: 'center',
  },
});
