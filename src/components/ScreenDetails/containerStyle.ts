/*
 * Holds the fill and padding that the containers share.
 */
import { theme } from '@/components/theme/theme';

export const containerStyle = {
  flex: 1,
  paddingHorizontal: theme.spacing.md,
  paddingTop: theme.spacing.base,
} as const;
