import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { spacing, typography } = theme;

/** A line of the card: its name on the left, what can be changed on the right. */
export const rowStyles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'space-between',
    minHeight: spacing['6xl'],
  },
  label: { flex: 1, fontSize: typography.fontSizes.base },
});
