import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { theme } from '@/components/theme/theme';

/**
 * Fields that belong together, in one white block with thin rules between them. A row keeps its key when another one comes or
 * goes above it: whoever types there would lose the keyboard.
 */
export const FieldBlock = ({ children, ...props }: ViewProps) => (
  <View {...props} style={styles.block}>
    {Children.map(children, (row, index) => row && <View style={index > 0 && styles.ruled}>{row}</View>)}
  </View>
);

/** Two fields side by side. */
export const FieldPair = ({ children }: { children: readonly [ReactNode, ReactNode] }) => (
  <View style={styles.pair}>
    <View style={styles.half}>{children[0]}</View>
    <View style={[styles.half, styles.second]}>{children[1]}</View>
  </View>
);

const { color, cornerRadius } = theme;
const rule = { borderColor: color.border.default.subtle };

const styles = StyleSheet.create({
  block: {
    ...theme.shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
  },
  ruled: { ...rule, borderTopWidth: StyleSheet.hairlineWidth },
  pair: { flexDirection: 'row' },
  half: { flex: 1, minWidth: 0 },
  second: { ...rule, borderLeftWidth: StyleSheet.hairlineWidth },
});
