/*
 * Three layouts for one line of text on the activity page, sharing a single set of styles.
 * Emphasis is laid over the base style as a later entry of the style array, so its font, size and
 * colour win over the plain ones.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface ValueProps {
  value: string;
  isEmphasized?: boolean;
  testID?: string;
}

interface RowProps extends ValueProps {
  label: string;
}

/** The value at the right edge. */
export const ActivityDetailRow = ({ label, value, isEmphasized = false, testID }: RowProps) => (
  <View style={styles.row} testID={testID}>
    <ZANDText style={[styles.label, styles.wide, isEmphasized && styles.boldLabel]}>{label}</ZANDText>
    <ZANDText style={[styles.value, isEmphasized && styles.boldValue]}>{value}</ZANDText>
  </View>
);

/**
 * A value alone, with no label. It borrows the label's style for its quieter colour, and the
 * value's bold style when emphasized.
 */
export const ActivityDetailRowLeft = ({ value, isEmphasized = false, testID }: ValueProps) => (
  <ZANDText style={[styles.label, isEmphasized && styles.boldValue]} testID={testID}>
    {value}
  </ZANDText>
);

/** The value right after its label. */
export const ActivityDetailRowLeftValue = ({ label, value, isEmphasized = false, testID }: RowProps) => (
  <View style={styles.pair} testID={testID}>
    <ZANDText style={[styles.label, isEmphasized && styles.boldLabel]}>{label}</ZANDText>
    <ZANDText style={[styles.value, isEmphasized && styles.boldValue]}>{value}</ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

/**
 * In `row` the label takes all the width that is left and wraps, while the value keeps its own. In
 * `pair` the value moves to the next line when both don't fit on one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.base },
  pair: { columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap' },
  wide: { flex: 1 },
  label: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base, lineHeight: spacing.xl },
  value: {
    color: color.foreground.default.primary,
    flexShrink: 0,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.xl,
  },
  boldLabel: { ...typography.fonts.bold.normal, color: color.foreground.default.primary },
  boldValue: { ...typography.fonts.bold.normal, fontSize: typography.fontSizes.xl },
});
