/*
 * Describes two endless animations, one for the pin with its rings and one for the squares, as
 * steps over shared values that the caller passes in. The functions here only build the steps;
 * useAnim runs them. Neither loop ends by itself, so whoever starts one has to abort it.
 */
import { Easing, type SharedValue } from 'react-native-reanimated';

import { parallel, repeatUntil, sequenceOf } from '@/components/animation/steps';
import { delayMs, timingTo } from '@/components/animation/timing';
import type { AnimCtx } from '@/components/animation/types';

type Value = SharedValue<number>;

export interface MarkerValues {
  opacity: Value;
  top: Value;
  borderOpacityInner: Value;
  borderOpacityOuter: Value;
  borderWidth: Value;
}

export interface SquareValues {
  opacity: Value;
  rotation: Value;
  scale: Value;
}

// As long as nobody aborts the run.
const always = () => true;
const pause = delayMs<AnimCtx>(750);

const bob = (value: Value, target: number) => timingTo<AnimCtx>(value, target, { duration: 750 });
/**
 * Elastic easing goes slightly past the target before it settles there.
 */
const spin = (value: Value, target: number) =>
  timingTo<AnimCtx>(value, target, { duration: 900, easing: Easing.elastic(1) });

/** The pin drops into the map, then bobs while rings go out from its tip. */
export function MapMarkerBounce({ opacity, top, borderOpacityInner, borderOpacityOuter, borderWidth }: MarkerValues) {
  // The rings widen as they appear, fade at full width, and go back to 8 only once they are
  // invisible, so nobody sees them shrink.
  const rings = sequenceOf([
    parallel([bob(borderOpacityInner, 0.35), bob(borderOpacityOuter, 0.175), bob(borderWidth, 10)]),
    parallel([bob(borderOpacityInner, 0), bob(borderOpacityOuter, 0)]),
    bob(borderWidth, 8),
  ]);
  // The drop stands outside the repeated part and happens once; after it, top moves between 0 and
  // 10.
  return sequenceOf([
    parallel([bob(opacity, 1), bob(top, 0)]),
    repeatUntil(always, sequenceOf([parallel([bob(top, 10), rings]), bob(top, 0)])),
  ]);
}

/** Places on the map turn away and come back. */
export function MapSquaresLoop({ opacity, rotation, scale }: SquareValues) {
  // The squares come back to 15 degrees, not to the 0 they start from, so they rest slightly
  // tilted from the first round on.
  return repeatUntil(
    always,
    sequenceOf([
      parallel([spin(rotation, 180), spin(opacity, 0), spin(scale, 0.4)]),
      pause,
      parallel([spin(rotation, 15), spin(opacity, 1), spin(scale, 1)]),
      pause,
    ]),
  );
}
