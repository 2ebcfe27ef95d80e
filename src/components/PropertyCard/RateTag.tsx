/*
 * Draws a label on a single line inside a thin rounded outline.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** Says that the price is that of the special rate. */
export function RateTag({ label }: { label: string }) {
  return (
    <View style={styles.tag}>
      <ZANDText numberOfLines={1} style={styles.text}>
        {label}
      </ZANDText>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * `maxWidth` works together with `numberOfLines={1}`: a long label is cut short inside the
 * outline. Without the limit the tag could outgrow its parent, and without the single line it
 * would wrap and become taller.
 */
const styles = StyleSheet.create({
  tag: {
    borderColor: color.border.default.strong,
    borderRadius: cornerRadius.full,
    borderWidth: StyleSheet.hairlineWidth,
    maxWidth: '100%',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
  },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.sm,
    lineHeight: spacing.base,
  },
});
