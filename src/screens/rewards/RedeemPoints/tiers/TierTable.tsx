/*
 * Draws a heading with a tag icon and, below it, one row for each tier with its label beside its
 * value. The rows keep the order of the given list, and an empty list leaves just the heading.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import type { TierRow } from '@/components/richText/parseTierTable';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface TierTableProps {
  heading: string;
  tiers: readonly TierRow[];
  testID: string;
}

/**
 * Labels may repeat, so the index is the key, which suits rows that hold no state. Each row is one
 * accessible element, so a screen reader reads label and value together. Test ids count from one:
 * the first label ends in "-tier-1-label". A line goes above each row but the first, so four rows
 * have three lines.
 */
export const TierTable = ({ heading, tiers, testID }: TierTableProps) => (
  <View>
    <View style={styles.heading}>
      <ZANDIcons height={20} icon="tag" width={20} />
      <ZANDText accessibilityRole="header" style={styles.headingText}>
        {heading}
      </ZANDText>
    </View>
    {tiers.map(({ label, value }, index) => (
      <View accessible key={index} style={[styles.row, index > 0 && styles.line]}>
        <ZANDText style={styles.label} testID={`${testID}-tier-${index + 1}-label`}>
          {label}
        </ZANDText>
        <ZANDText style={styles.value} testID={`${testID}-tier-${index + 1}-value`}>
          {value}
        </ZANDText>
      </View>
    ))}
  </View>
);

const { color, spacing, typography } = theme;

/**
 * Label and value share the width left by the gap one to two: of 300 points, the label gets 100
 * and the value 200.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, paddingBottom: spacing.sm },
  headingText: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
    flex: 1,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, paddingVertical: spacing.md },
  line: { borderTopColor: color.border.default.subtle, borderTopWidth: 1 },
  label: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
    flex: 1,
  },
  value: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    flex: 2,
    fontSize: typography.fontSizes.lg,
    lineHeight: 20,
  },
});
