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
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
});
