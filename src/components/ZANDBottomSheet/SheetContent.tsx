import { useBottomSheet } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';

/** What a sheet shows. It lives inside the sheet, where it can close it: with Escape or the phone's Back button. */
export function SheetContent({
  label,
  style,
  children,
}: {
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const { close } = useBottomSheet();
  const ref = useDialogBehavior(() => close(), label);
  return (
    <View ref={ref} style={style}>
      {children}
    </View>
  );
}
