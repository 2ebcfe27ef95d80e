/*
 * Holds eight shared values, an offset and an opacity for each of four elements, and hands them to
 * the sequence runner after mount. One run object links the effect to that sequence: cleanup marks
 * it cancelled, and the callback is then skipped.
 */
import { useEffect, useEffectEvent } from 'react';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';

import { type IntroRun, runAnimationSequence } from './runAnimationSequence';

const START_OFFSET = 100;

/** Plays the intro once, and reports its end in any case. */
export function useSplashTextAnimation(onAnimationComplete?: () => void) {
  const isStill = useReducedMotion(); // the same for the app's whole run
  const values = {
    hotelsTranslateY: useSharedValue(START_OFFSET),
    brandsTranslateY: useSharedValue(START_OFFSET),
    countriesTranslateY: useSharedValue(START_OFFSET),
    logoTranslateY: useSharedValue(START_OFFSET),
    hotelsOpacity: useSharedValue(0),
    brandsOpacity: useSharedValue(0),
    countriesOpacity: useSharedValue(0),
    logoOpacity: useSharedValue(0),
  };

  // Effect events read the latest render's values and callback without being dependencies, so a
  // new callback from the parent doesn't replay the intro.
  const play = useEffectEvent((run: IntroRun) => runAnimationSequence(values, run));
  const complete = useEffectEvent(() => onAnimationComplete?.());
  useEffect(() => {
    const run = { isCancelled: false, isStill };
    // A failure is logged and swallowed here, so the step after it still runs.
    void play(run)
      .catch((failure: unknown) => console.error('Animation sequence error:', failure))
      .then(() => {
        if (!run.isCancelled) complete();
      });
    return () => {
      run.isCancelled = true;
    };
  }, [isStill]);

  return values;
}
