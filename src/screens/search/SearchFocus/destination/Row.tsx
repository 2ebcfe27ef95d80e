import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';

/** One place to choose. */
export const Row = ({ children, style, ...props }: ZANDButtonProps & { children: ReactNode }) => (
  <ZANDButton {...props} style={[styles.row, style]} variant="icon">
    {children}
  </ZANDButton>
);

const styles = StyleSheet.create({
  // Its text begins where that of the titles does, after their icons.
  row: {
    justifyContent: 'center',
    minHeight: 44,
    paddingLeft: 20 + theme.spacing.md,
    paddingVertical: theme.spacing.sm,
  },
});
