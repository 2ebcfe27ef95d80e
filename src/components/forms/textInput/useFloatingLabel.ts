import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const DROP = 8;

/** Fades the label in while it slides up. Hiding it only brings the values back: by then the label is gone. */
export function useFloatingLabel(isFloating: boolean, isShown: boolean) {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(DROP);
  useEffect(() => {
    if (!isFloating) return;
    const timing = { duration: isShown ? 200 : 150 };
    opacity.set(withTiming(isShown ? 1 : 0, timing));
    offset.set(withTiming(isShown ? 0 : DROP, timing));
  }, [isFloating, isShown, opacity, offset]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: offset.get() }] }));
}
