/*
 * A text input in the debug page's style, whose value and handlers come from the caller. The
 * placeholder doubles as the accessible name, since it vanishes from sight once something is
 * typed. Props are spread last, so a style passed in replaces this one entirely.
 */
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { theme } from '@/components/theme/theme';

/** What the tool button below it works with. */
export const ToolField = ({ placeholder, ...props }: TextInputProps) => (
  <TextInput
    aria-label={placeholder}
    placeholder={placeholder}
    placeholderTextColor={color.foreground.default.tertiary}
    style={styles.field}
    {...props}
  />
);

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  field: {
    ...typography.fonts.regular.normal,
    borderColor: color.container.brand.highlight,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    minHeight: 44,
    paddingHorizontal: spacing.md,
  },
});
