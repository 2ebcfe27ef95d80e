import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useCoversPages } from '@/platform/screenReader/useCoversPages';

/** Holds a sheet with its backdrop and handle, as one dialog. */
export function SheetFrame({ children }: PropsWithChildren) {
  const ref = useCoversPages();
  return (
    <View accessibilityViewIsModal aria-modal ref={ref} role="dialog" style={styles.frame} tabIndex={-1}>
      {children}
    </View>
  );
}

/** The dark layer behind a sheet. A press on it closes the sheet; screen readers use the close button instead. */
export function SheetBackdrop({ style, ...props }: BottomSheetBackdropProps) {
  return (
    <BottomSheetBackdrop
      {...props}
      accessibilityLabel={null}
      accessibilityRole="none"
      accessible={false}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={1}
      style={[style, styles.backdrop]}
    />
  );
}

/** The sheet's white surface. The library's own calls itself an adjustable element, which it isn't here. */
export function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View style={[styles.surface, style]} />;
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  backdrop: { backgroundColor: theme.global.black['80%'] },
  surface: { backgroundColor: theme.color.background.default.lightest, pointerEvents: 'none' },
});
