/*
 * Turns the picture's way into a list of start times and functions, which the caller puts on
 * timers. A start function only sets new targets on the shared values and returns; the animations
 * then run by themselves. A later phase may retarget a value that is still moving, and the new
 * animation takes over from where it is.
 */
import { ReduceMotion, type SharedValue, withSpring, withTiming } from 'react-native-reanimated';

import type { ArchFrame } from './archFrames';

/* The phases of the picture's way, in milliseconds from its first appearance. */
const RISE_START_MS = 400;
/**
 * Growth starts at 3150 ms, shrinking at 4550 and landing is at 5550. Growth thus has 1400 ms,
 * less than its springs' 1500.
 */
const GROW_START_MS = RISE_START_MS + 2750;
const SHRINK_START_MS = RISE_START_MS + 4150;
export const LANDED_MS = SHRINK_START_MS + 1000;

export interface AuthenticatedSplashValues {
  scaleArchImage: SharedValue<number>;
  translateYArchImage: SharedValue<number>;
  opacityArchImage: SharedValue<number>;
  archTop: SharedValue<number>;
  archLeft: SharedValue<number>;
  archWidth: SharedValue<number>;
  archHeight: SharedValue<number>;
  homeHandoffProgress: SharedValue<number>;
  translateUserInfoY: SharedValue<number>;
  opacityUserInfo: SharedValue<number>;
}

/**
 * Fades play even with reduced motion on; glides follow the system setting and then jump to their
 * target.
 */
const fadeTo = (target: number, duration: number) => withTiming(target, { duration, reduceMotion: ReduceMotion.Never });
/**
 * A damping ratio of 1 lets the spring settle without swinging past its target.
 */
const glideTo = (target: number, duration: number) => withSpring(target, { duration, dampingRatio: 1 });

/** What begins when. By the clock: a phase starts on time, whatever has become of the one before. */
export function listPhases(values: AuthenticatedSplashValues, oversized: ArchFrame, landed: ArchFrame) {
  const { archLeft, archTop, archWidth, archHeight, opacityArchImage } = values;
  return [
    { at: 0, start: () => opacityArchImage.set(fadeTo(0.5, RISE_START_MS)) },
    {
      at: RISE_START_MS,
      start: () => {
        values.translateYArchImage.set(glideTo(0, 1250));
        values.scaleArchImage.set(glideTo(1, 1250));
        opacityArchImage.set(fadeTo(1, 1250));
      },
    },
    {
      at: GROW_START_MS,
      start: () => {
        archLeft.set(glideTo(oversized.left, 1500));
        archWidth.set(glideTo(oversized.width, 1500));
        archTop.set(glideTo(oversized.top, 1500));
        archHeight.set(glideTo(oversized.height, 1500));
        values.opacityUserInfo.set(fadeTo(1, 500));
      },
    },
    {
      at: SHRINK_START_MS,
      start: () => {
        // Left and width get no new target, because the oversized and landed frames share the same
        // sides.
        archTop.set(withTiming(landed.top, { duration: 1000 }));
        archHeight.set(withTiming(landed.height, { duration: 1000 }));
        values.translateUserInfoY.set(withTiming(0, { duration: 1000 }));
        values.homeHandoffProgress.set(fadeTo(1, 1000));
      },
    },
  ];
}
