import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const HIDDEN_OFFSET = 300;

/** Fades the overlay in while the sheet slides up. Closing takes the modal away at once: the way back is never seen. */
export function useSheetSlide(isOpen: boolean) {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(HIDDEN_OFFSET);
  useEffect(() => {
    if (isOpen) {
      opacity.set(0);
      offset.set(HIDDEN_OFFSET);
    }
    const timing = { duration: isOpen ? 250 : 200 };
    opacity.set(withTiming(isOpen ? 1 : 0, timing));
    offset.set(withTiming(isOpen ? 0 : HIDDEN_OFFSET, timing));
  }, [isOpen, opacity, offset]);
  return {
    overlay: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    sheet: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
  };
}
