import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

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

const styles = StyleSheet.create({ backdrop: { backgroundColor: theme.global.black['80%'] } });
