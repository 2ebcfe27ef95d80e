/*
 * Draws a label with its value beneath it, as the rows of the cancellation page need it.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface CancellationInfoRowProps {
  label: string;
  value: string;
  testID: string;
}

/**
 * The accessible View makes one element of both texts, so a screen reader reads them together. The
 * testID marks the value alone.
 */
export const CancellationInfoRow = ({ label, value, testID }: CancellationInfoRowProps) => (
  <View accessible style={styles.row}>
    <ZANDText style={styles.label}>{label}</ZANDText>
    <ZANDText style={styles.value} testID={testID}>
      {value}
    </ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

/**
 * Colors and font size follow the spread presets so that they win over them.
 */
const styles = StyleSheet.create({
  row: { gap: spacing.xxs },
  label: {
    ...typography.text.label,
    color: color.foreground.default.primary,
  },
  value: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
  },
});
