/*
 * Holds the text styles that the price views share, so that figures, cents and captions match from
 * one view to the next. `bigAmount` sets nothing but a font size and needs `amount` beside it for
 * colour and weight. The line height of `small` is also counted on by the padding in
 * `TwoPointsView`.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, letterSpacing, spacing, typography } = theme;

/** The letters of prices and of what stands around them. */
export const priceStyles = StyleSheet.create({
  small: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.subtitle,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.base,
  },
  amount: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes['2xxl'],
    lineHeight: 28,
  },
  bigAmount: { fontSize: typography.fontSizes['3xxl'] },
  cents: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.sm,
    lineHeight: spacing.base,
    marginTop: spacing.xxs,
  },
  money: { ...typography.fonts.regular.normal, color: color.foreground.default.primary },
  words: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
  toEnd: { textAlign: 'right' },
});
