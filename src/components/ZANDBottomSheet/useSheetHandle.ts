import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';

/**
 * Callers dismiss a sheet in `onClose`, which is called again once the sheet has gone. The library's own sheet would
 * never open again after that: here only an open one is dismissed.
 */
export function useSheetHandle(ref: Ref<BottomSheetModal> | undefined, onDismissed: (() => void) | undefined) {
  const sheet = useRef<BottomSheetModal>(null);
  const isOpen = useRef(false);
  useImperativeHandle(ref, () => ({
    ...(sheet.current as BottomSheetModal),
    present: (data) => {
      isOpen.current = true;
      sheet.current?.present(data);
    },
    dismiss: (animation) => {
      if (isOpen.current) sheet.current?.dismiss(animation);
    },
  }));
  const handleDismissed = () => {
    isOpen.current = false;
    onDismissed?.();
  };
  return { sheet, handleDismissed };
}
