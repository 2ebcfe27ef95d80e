import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

/** The sheet's white surface. The library's own calls itself an adjustable element, which it isn't here. */
export function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View style={[styles.surface, style]} />;
}

const styles = StyleSheet.create({
  surface: { backgroundColor: theme.color.background.default.lightest, pointerEvents: 'none' },
});
