/*
 * Shows one saved choice as a bold label with its value underneath, as plain text that cannot be
 * pressed.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface PreferenceItemProps {
  label: string;
  /**
   * Ready to be shown: nothing is translated or looked up here, so callers pass finished words.
   */
  value: string;
  testID?: string;
}

/** A choice as it is saved. */
export const PreferenceItem = ({ label, value, testID }: PreferenceItemProps) => (
  <View style={styles.item} testID={testID}>
    <ZANDText style={styles.label}>{label}</ZANDText>
    <ZANDText style={styles.value}>{value}</ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

/**
 * The body typography is spread after the colour of the value, so a colour in it would win.
 */
const styles = StyleSheet.create({
  item: { gap: spacing.xs },
  label: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
  },
  value: { color: color.foreground.default.tertiary, ...typography.text.body },
});
