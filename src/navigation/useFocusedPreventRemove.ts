import { type NavigationAction, usePreventRemove } from '@react-navigation/native';

import { useSafeIsFocused } from './useSafeIsFocused';

/** Keeps the calling screen open while the condition holds and hands the blocked removal to the handler instead. */
export function useFocusedPreventRemove(
  isPrevented: boolean,
  onBlocked: (blocked: { data: { action: NavigationAction } }) => void,
) {
  const isFocused = useSafeIsFocused();
  usePreventRemove(isPrevented && isFocused, onBlocked);
}
