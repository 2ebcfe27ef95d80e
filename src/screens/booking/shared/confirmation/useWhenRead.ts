import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

/** Tells when the guest has the confirmation before them: behind another app the phone may end this one. */
export function useWhenRead(onRead: () => void): void {
  const tellRead = useEffectEvent(onRead);
  useEffect(() => {
    const tell = () => {
      if (focusManager.isFocused()) tellRead();
    };
    tell();
    return focusManager.subscribe(tell);
  }, []);
}
