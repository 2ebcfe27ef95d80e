/*
 * Collects the text and layout styles that the footer's price parts share. Three of them come
 * straight from the property card's price styles, so a change there shows in the footer too.
 */
import { StyleSheet } from 'react-native';

import { priceStyles } from '@/components/PropertyCard/styles';
import { theme } from '@/components/theme/theme';

const { color, spacing, typography } = theme;
/**
 * Also needed by name below, where unit extends small.
 */
const { small, cents, words } = priceStyles;

/**
 * The row may wrap, so a long amount pushes its unit onto the next line instead of squeezing it.
 */
export const styles = StyleSheet.create({
  small,
  cents,
  words,
  row: { alignItems: 'flex-end', columnGap: spacing.xs, flexDirection: 'row', flexWrap: 'wrap' },
  amount: { alignItems: 'flex-start', flexDirection: 'row' },
  figures: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes['3xxl'],
    lineHeight: 30,
  },
  // Stands on the line of the figures.
  unit: { ...small, marginBottom: spacing.xs },
  total: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
  link: { alignSelf: 'flex-start', paddingVertical: spacing.xs },
  linkText: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.highlight,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
  pressed: { opacity: 0.7 },
});
