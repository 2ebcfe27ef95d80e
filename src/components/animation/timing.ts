import { type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isAbortedOrErrored, isPausedCtx, waitIfPaused } from './context';
import { anim } from './steps';
import type { AnimatedValue, AnimStep, TimingOptions } from './types';

const DEFAULT_DURATION_MS = 300;
const SLICE_MS = 16;

/** Moves a value, and completes with whether it reached the target: false when it was cut off. */
export function waitForTiming(
  value: AnimatedValue,
  target: number | string,
  options: TimingOptions = {},
): Promise<boolean> {
  return new Promise((resolve) => {
    const timing = withTiming(target, options, (hasFinished) => {
      'worklet';
      scheduleOnRN(resolve, hasFinished ?? true);
    });
    (value as SharedValue<number | string>).set(timing);
  });
}

/** Lets a time pass of which a pause takes nothing. */
async function passTime(context: object, milliseconds: number): Promise<void> {
  let remaining = milliseconds;
  while (remaining > 0 && !isAbortedOrErrored(context)) {
    await waitIfPaused(context);
    if (isAbortedOrErrored(context)) return;
    const start = Date.now();
    const slice = Math.min(remaining, SLICE_MS);
    await new Promise((resolve) => {
      setTimeout(resolve, slice);
    });
    if (!isPausedCtx(context)) remaining -= Date.now() - start;
  }
}

/** After a pause the value moves on from where it stands, over the time that was left. */
async function move(context: object, value: AnimatedValue, target: number | string, options: TimingOptions) {
  let remaining = Math.max(0, options.duration ?? DEFAULT_DURATION_MS);
  while (!isAbortedOrErrored(context)) {
    await waitIfPaused(context);
    if (isAbortedOrErrored(context)) return;
    const start = Date.now();
    const hasFinished = await waitForTiming(value, target, { ...options, duration: remaining });
    remaining -= Date.now() - start;
    // A value that is there already, and each one when the guest wants no motion, arrives at once. The time passes all
    // the same, or an endless animation would spin.
    if (hasFinished) return passTime(context, remaining);
    if (remaining <= 0 || !isPausedCtx(context)) return;
  }
}

/** Moves a value to a target: 300 ms unless the options say otherwise. */
export const timingTo = <Context extends object>(
  value: AnimatedValue,
  target: number | string,
  options: TimingOptions = {},
  label?: string,
): AnimStep<Context> =>
  anim(async (context) => {
    await move(context, value, target, options);
    return context;
  }, label);

export const delayMs = <Context extends object>(milliseconds: number, label?: string): AnimStep<Context> =>
  anim(async (context) => {
    await passTime(context, milliseconds);
    return context;
  }, label);
