/*
 * Holds the text styles that the Corvia cards share, to be layered in an array where later entries
 * win over `text`.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, spacing, typography } = theme;

/**
 * `strong` brings its own color, since the savings line also uses it without `text` beside it.
 */
export const styles = StyleSheet.create({
  text: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
  },
  strong: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
  centered: { textAlign: 'center' },
  larger: { fontSize: typography.fontSizes.lg, lineHeight: 22 },
  small: { color: color.foreground.default.secondary, ...typography.text.note },
});
