/*
 * Fades, lifts and shrinks the picture into place, then reports the end by a timer of the same
 * length. The caller answers with isSettling, which starts a slower growth on a separate scale.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { reapplyValue } from './reapplyValue';
import { useOnAppActive } from './useOnAppActive';

const ENTRANCE_MS = 1200;
const entering = { duration: ENTRANCE_MS };
const settling = { duration: 1500, easing: Easing.out(Easing.cubic) };

/** Lets the picture rise from far below and shrink into its frame, then settle. */
export function useHeroEntrance(isSettling: boolean, onAnimationComplete: () => void) {
  const { height } = useWindowDimensions();
  const [hasEntered, setHasEntered] = useState(false);
  const opacity = useSharedValue(0);
  // Far below the screen: 1440 points at a height of 800. Just the first render's height counts.
  const offset = useSharedValue(1.8 * height);
  const scale = useSharedValue(3.95);
  // Multiplied with scale, so the entrance ends at 0.95 and settling brings it to 1.
  const parallaxScale = useSharedValue(0.95);

  // An effect event sees the latest onAnimationComplete without being a dependency; a new callback
  // from the parent therefore doesn't start the entrance over.
  const complete = useEffectEvent(() => {
    setHasEntered(true);
    onAnimationComplete();
  });
  useEffect(() => {
    opacity.set(withTiming(1, entering));
    offset.set(withTiming(0, entering));
    scale.set(withTiming(1, entering));
    const timer = setTimeout(complete, ENTRANCE_MS);
    return () => clearTimeout(timer);
  }, [offset, opacity, scale]);

  useEffect(() => {
    if (isSettling) parallaxScale.set(withTiming(1, settling));
  }, [isSettling, parallaxScale]);

  useOnAppActive(() => {
    reapplyValue(opacity, 1);
    reapplyValue(offset, 0);
    reapplyValue(scale, 1);
    reapplyValue(parallaxScale, 1);
  }, hasEntered);

  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }, { scale: scale.get() * parallaxScale.get() }],
  }));
}
