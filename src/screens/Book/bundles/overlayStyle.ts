import { StyleSheet, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

/** Hides the page beneath while it can't be used. */
export const overlayStyle: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  backgroundColor: theme.color.background.default.lightest,
  gap: theme.spacing.base,
  justifyContent: 'center',
  padding: theme.spacing.xl,
};
