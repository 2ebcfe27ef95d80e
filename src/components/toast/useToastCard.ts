import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { useAppDispatch } from '@/store/hooks';
import { clearToast, type ToastState } from '@/store/slices/toastSlice';

const SLIDE_MS = 300;
const CLOSE_DELAY_MS = 300;

/** A card on its way out carries the toast that it leaves with. */
type Phase = { name: 'entering' | 'shown' } | { name: 'leaving'; toast: ToastState; delay: number };

/** Slides the card in, counts down, slides it out and then empties the slice. */
export function useToastCard(toast: ToastState) {
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const offset = useSharedValue(width - 2 * theme.spacing.md);
  const [phase, setPhase] = useState<Phase>({ name: 'entering' });

  const leave = (delay: number) => setPhase({ name: 'leaving', toast, delay });
  const leaveAfterCountdown = useEffectEvent(() => leave(0));

  // A toast that arrives while the last one leaves brings the card back, instead of being cleared with it.
  if (phase.name === 'leaving' && phase.toast !== toast) setPhase({ name: 'entering' });

  useEffect(() => {
    if (phase.name === 'shown') return;
    const isLeaving = phase.name === 'leaving';
    const delay = isLeaving ? phase.delay : 0;
    const slide = setTimeout(() => {
      offset.set(withTiming(isLeaving ? width : 0, { duration: SLIDE_MS }));
    }, delay);
    const end = setTimeout(() => (isLeaving ? dispatch(clearToast()) : setPhase({ name: 'shown' })), delay + SLIDE_MS);
    return () => {
      clearTimeout(slide);
      clearTimeout(end);
    };
  }, [phase, offset, width, dispatch]);

  // Only a different duration starts the countdown again: a toast that replaces another takes over the time left.
  const { duration } = toast;
  const isShown = phase.name === 'shown';
  useEffect(() => {
    if (!isShown || !duration) return;
    const timer = setTimeout(leaveAfterCountdown, duration);
    return () => clearTimeout(timer);
  }, [isShown, duration]);

  return {
    slideStyle: useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] })),
    close: () => leave(CLOSE_DELAY_MS),
  };
}
