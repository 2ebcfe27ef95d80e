/*
 * Holds the shared values of texts and buttons and the schedule that brings them in. It waits for
 * handleHeroAnimationComplete, which starts the animations and sets startGuestAnimations; that
 * starts the timer behind buttonsEnabled. Once the buttons are enabled, each return to the
 * foreground puts the values at their end again.
 */
import { useEffect, useState } from 'react';
import { ReduceMotion, useSharedValue, withDelay, withSequence, withSpring, withTiming } from 'react-native-reanimated';

import { reapplyValue } from './reapplyValue';
import { useOnAppActive } from './useOnAppActive';

/**
 * Equals the end of the latest fades: 500 + 1200 for the subtitle, 700 + 1000 for sign-in, 900 +
 * 800 for join. It must follow when those change, or the buttons work while still fading in.
 */
const BUTTONS_ENABLED_MS = 1700;

/** Also for guests who want no motion. */
const appear = (delay: number, duration: number) =>
  withDelay(delay, withTiming(1, { duration, reduceMotion: ReduceMotion.Never }), ReduceMotion.Never);

/** Brings in texts and buttons one after another, once the picture is there. Until the last one they can't be used. */
export function useEntrance() {
  const [startGuestAnimations, setStartGuestAnimations] = useState(false);
  const [buttonsEnabled, setButtonsEnabled] = useState(false);
  const titleOpacity = useSharedValue(0);
  const subtitleOpacity = useSharedValue(0);
  const skipButtonOpacity = useSharedValue(0);
  const signInButtonOpacity = useSharedValue(0);
  const signInButtonScale = useSharedValue(0.9);
  const joinButtonOpacity = useSharedValue(0);
  const buttonPulse = useSharedValue(1);

  const handleHeroAnimationComplete = () => {
    setStartGuestAnimations(true);
    titleOpacity.set(appear(300, 1200));
    skipButtonOpacity.set(appear(300, 1200));
    subtitleOpacity.set(appear(500, 1200));
    signInButtonOpacity.set(appear(700, 1000));
    signInButtonScale.set(withDelay(700, withSpring(1, { damping: 10, stiffness: 80 })));
    joinButtonOpacity.set(appear(900, 800));
    // A single swell, not a loop, from 2000 to 6000 ms after the picture's arrival. It has its own
    // value because signInButtonScale may still be springing.
    const swell = withSequence(withTiming(1.02, { duration: 2000 }), withTiming(1, { duration: 2000 }));
    buttonPulse.set(withDelay(2000, swell));
  };
  useEffect(() => {
    if (!startGuestAnimations) return;
    const timer = setTimeout(() => setButtonsEnabled(true), BUTTONS_ENABLED_MS);
    return () => clearTimeout(timer);
  }, [startGuestAnimations]);

  // Held back until buttonsEnabled, since reapplying earlier would break off the delayed fades and
  // show everything at once.
  useOnAppActive(() => {
    reapplyValue(titleOpacity, 1);
    reapplyValue(subtitleOpacity, 1);
    reapplyValue(skipButtonOpacity, 1);
    reapplyValue(signInButtonOpacity, 1);
    reapplyValue(signInButtonScale, 1);
    reapplyValue(joinButtonOpacity, 1);
    reapplyValue(buttonPulse, 1);
  }, buttonsEnabled);

  return {
    startGuestAnimations,
    buttonsEnabled,
    titleOpacity,
    subtitleOpacity,
    skipButtonOpacity,
    signInButtonOpacity,
    signInButtonScale,
    joinButtonOpacity,
    buttonPulse,
    handleHeroAnimationComplete,
  };
}
