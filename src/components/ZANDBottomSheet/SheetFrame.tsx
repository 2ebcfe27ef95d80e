import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Holds a sheet with its backdrop and handle, as one dialog. */
export function SheetFrame({ children }: PropsWithChildren) {
  return (
    <View accessibilityViewIsModal aria-modal role="dialog" style={styles.frame} tabIndex={-1}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
