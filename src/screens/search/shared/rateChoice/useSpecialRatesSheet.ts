import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';

/** The sheet with the special rates. It reports a closing twice: by its button, and once it has gone. */
export function useSpecialRatesSheet() {
  const bottomSheetRef = useRef<BottomSheetModal>(null);
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    bottomSheetRef.current?.present();
    setIsOpen(true);
  };
  const close = () => {
    bottomSheetRef.current?.dismiss();
    setIsOpen(false);
  };
  return { bottomSheetRef, isOpen, open, close };
}
