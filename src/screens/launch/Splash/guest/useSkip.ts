import { useEffect, useRef } from 'react';
import { Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useAppDispatch } from '@/store/hooks';
import { setHasSkippedAuthGate } from '@/store/slices/authGateSlice';

type Timer = ReturnType<typeof setTimeout>;

const EXIT_MS = 600;
/** A moment after the fade, for the gate opens as soon as it knows. */
const RECORD_MS = 650;

/** Lets the screen fade away, and remembers that this guest doesn't want to be asked again. */
export function useSkip(onFinish: () => void) {
  const dispatch = useAppDispatch();
  const exitProgress = useSharedValue(0);
  const opacity = useSharedValue(1);
  const finishing = useRef<Timer>(undefined);
  const recording = useRef<Timer>(undefined);
  useEffect(() => () => clearTimeout(finishing.current), []);

  const skip = () => {
    exitProgress.set(withTiming(1, { duration: EXIT_MS, easing: Easing.out(Easing.cubic) }));
    opacity.set(withTiming(0, { duration: EXIT_MS, reduceMotion: ReduceMotion.Never }));
    clearTimeout(finishing.current);
    finishing.current = setTimeout(onFinish, EXIT_MS);
    // This one outlives the screen, which is gone by then.
    clearTimeout(recording.current);
    recording.current = setTimeout(() => dispatch(setHasSkippedAuthGate(true)), RECORD_MS);
  };

  return { exitProgress, containerStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })), skip };
}
