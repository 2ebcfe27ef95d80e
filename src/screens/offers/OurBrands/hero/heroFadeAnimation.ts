/*
 * Fades the hero's texts out, lets the caller swap them through onMidpoint, and fades them in
 * again; the order of the steps hides the swap.
 */
import type { SharedValue } from 'react-native-reanimated';

import { anim, sequence } from '@/components/animation/steps';
import { timingTo } from '@/components/animation/timing';
import type { AnimCtx, AnimStep } from '@/components/animation/types';

/**
 * For each direction, so both fades together take 300 ms.
 */
const HALF_MS = 150;

export interface HeroFadeState {
  /** Called once, while nothing is seen. */
  onMidpoint: () => void;
}

export const heroFadeAnimation = ({ opacity }: { opacity: SharedValue<number> }): AnimStep<AnimCtx<HeroFadeState>> =>
  sequence([
    timingTo(opacity, 0, { duration: HALF_MS }),
    anim(async (context) => {
      context.onMidpoint();
      return context;
    }),
    timingTo(opacity, 1, { duration: HALF_MS }),
  ]);
