import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, cornerRadius, shadows, spacing, typography } = theme;

/** What the cards that sum up a stay have in common. */
export const orderSummaryStyles = StyleSheet.create({
  card: {
    ...shadows.md,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.md,
    padding: spacing.base,
  },
  name: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
    textAlign: 'center',
  },
});
