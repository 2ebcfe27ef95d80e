import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { holdScreen } from './heldScreens';
import { useFocusedPreventRemove } from './useFocusedPreventRemove';

interface Options {
  /** Whether an answer is still to come. Links from outside wait for it; otherwise the screen gives way to them. */
  isSending?: boolean;
  onBlocked?: () => void;
  /** A link from outside takes the screen's place. */
  onReleased?: () => void;
}

/** Keeps the guest on the screen. The function that it gives lifts that, then does what leads away. */
export function useLeavingGuard(
  isKept: boolean,
  { isSending = isKept, onBlocked, onReleased }: Options = {},
): (leave?: () => void) => void {
  const { key } = useRoute();
  const [exit, setExit] = useState<{ leave?: () => void } | null>(null);
  const isHeld = isKept && !exit;
  useFocusedPreventRemove(isHeld, () => onBlocked?.());
  const release = useEffectEvent((leave: () => void) => {
    onReleased?.();
    setExit({ leave });
  });
  useEffect(
    () => (isHeld ? holdScreen(key, { isSending, release: (leave) => release(leave) }) : undefined),
    [isHeld, isSending, key],
  );
  // The navigation lets the screen go only after the render without the guard.
  useEffect(() => exit?.leave?.(), [exit]);
  return (leave) => setExit({ leave });
}
