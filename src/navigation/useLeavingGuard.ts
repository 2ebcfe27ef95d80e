import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { holdScreen } from './heldScreens';
import { useFocusedPreventRemove } from './useFocusedPreventRemove';

interface Options {
  /** Whether an answer is still to be shown. Links from outside wait for it; otherwise the screen gives way to them. */
  isSending?: boolean;
  onBlocked?: () => void;
}

/** Keeps the guest on the screen. The function that it gives lifts that, then does what leads away. */
export function useLeavingGuard(
  isKept: boolean,
  { isSending = isKept, onBlocked }: Options = {},
): (leave?: () => void) => void {
  const { key } = useRoute();
  const [exit, setExit] = useState<{ leave?: () => void } | null>(null);
  const isHeld = isKept && !exit;
  useFocusedPreventRemove(isHeld, () => onBlocked?.());
  useEffect(
    () => (isHeld ? holdScreen(key, { isSending, release: (leave) => setExit({ leave }) }) : undefined),
    [isHeld, isSending, key],
  );
  // The navigation lets the screen go only after the render without the guard.
  useEffect(() => exit?.leave?.(), [exit]);
  return (leave) => setExit({ leave });
}
