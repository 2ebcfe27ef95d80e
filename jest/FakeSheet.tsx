import type { BottomSheetModal as Sheet, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';

type Props = Pick<BottomSheetModalProps, 'onDismiss'> & {
  ref?: Ref<Pick<Sheet, 'present' | 'dismiss'>>;
  handleComponent: () => ReactNode;
  children: ReactNode;
};

/** A sheet that opens and closes at once: the real one waits for the end of movements that no test sees. */
export function BottomSheetModal({ ref, handleComponent, onDismiss, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    present: () => setIsOpen(true),
    dismiss: () => {
      setIsOpen(false);
      onDismiss?.();
    },
  }));
  return (
    isOpen && (
      <>
        {handleComponent()}
        {children}
      </>
    )
  );
}
