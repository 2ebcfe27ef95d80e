/*
 * Draws the closing card of the row, an arrow above a translated label, and passes a press
 * straight to its owner.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { CARD_WIDTH } from './ContentCard';

/** Leads from the row to all places of the area. */
export function KeepExploringCard({ onPress, testID }: { onPress: () => void; testID: string }) {
  const { t } = useLocale();
  // Used for both the visible text and the accessibility label, which keeps what is read aloud
  // equal to what is seen.
  const label = t('stays.inStays.areaAttractions.keepExploring');
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.card}
      testID={testID}
    >
      <ZANDIcons height={20} icon="arrowRight" stroke={INK} width={20} />
      <ZANDText style={styles.label}>{label}</ZANDText>
    </TouchableOpacity>
  );
}

const { color, cornerRadius, spacing, typography } = theme;
const INK = color.foreground.default.primaryInverted;

/**
 * No height is set, as the row stretches the card to match its neighbors. Padding and border count
 * toward the width, so the label has 290 - 2 × 70 - 2 × 1.6 = 146.8 points and wraps when it is
 * longer.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: color.foreground.brand.link,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 1.6,
    gap: spacing.lg,
    justifyContent: 'center',
    paddingHorizontal: 70,
    width: CARD_WIDTH,
  },
  label: {
    ...typography.fonts.semiBold.normal,
    color: INK,
    fontSize: typography.fontSizes.lg,
    lineHeight: 20,
    textAlign: 'center',
  },
});
