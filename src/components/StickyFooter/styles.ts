import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, letterSpacing, spacing, typography } = theme;

const small = {
  color: color.foreground.default.secondary,
  fontSize: typography.fontSizes.subtitle,
  letterSpacing: letterSpacing['016'],
  lineHeight: spacing.base,
};

export const styles = StyleSheet.create({
  small,
  row: { alignItems: 'flex-end', columnGap: spacing.xs, flexDirection: 'row', flexWrap: 'wrap' },
  amount: { alignItems: 'flex-start', flexDirection: 'row' },
  figures: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes['3xxl'],
    lineHeight: 30,
  },
  cents: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.sm,
    lineHeight: spacing.base,
    marginTop: spacing.xxs,
  },
  // Stands on the line of the figures.
  unit: { ...small, marginBottom: spacing.xs },
  total: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
  words: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
  link: { alignSelf: 'flex-start', paddingVertical: spacing.xs },
  linkText: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.highlight,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
  pressed: { opacity: 0.7 },
});
