import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';

/** A sheet lies over all screens: while a link in it shows another one it is away, and it comes back with its own. */
export function useSheetVisits(sheetRef: RefObject<BottomSheetModal | null>) {
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const isOpen = useRef(false);
  useEffect(() => {
    if (!isOpen.current) return;
    if (isFocused) sheetRef.current?.present();
    else sheetRef.current?.dismiss();
  }, [isFocused, sheetRef]);
  return {
    open: () => {
      isOpen.current = true;
      sheetRef.current?.present();
    },
    onClose: () => {
      if (navigation.isFocused()) isOpen.current = false;
    },
  };
}
