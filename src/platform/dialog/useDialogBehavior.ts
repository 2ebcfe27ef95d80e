import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, type View } from 'react-native';

/** Nothing holds the focus inside a dialog here. */
export const aboveDialogs = {};

/** Closes a dialog with the phone's Back button. Put the reference on something inside the element of role "dialog". */
export function useDialogBehavior(onClose: () => void, _label?: string) {
  const ref = useRef<View>(null);
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => close());
    return () => listener.remove();
  }, []);
  return ref;
}
