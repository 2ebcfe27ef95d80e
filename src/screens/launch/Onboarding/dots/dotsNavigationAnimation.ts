/*
 * Builds the animation that moves both dots to their look for a given step: one branch for each
 * dot, all in parallel. The step is read from the state when the animation runs, so one plan
 * serves both directions. The two looks are exported because they are also the start values of the
 * dots.
 */
import type { SharedValue } from 'react-native-reanimated';

import { ifElse, parallel } from '@/components/animation/steps';
import { timingTo } from '@/components/animation/timing';
import type { AnimCtx } from '@/components/animation/types';
import { theme } from '@/components/theme/theme';

const DOTS_MS = 150;

export const activeDot = { size: 12, color: theme.color.foreground.brand.primary };
export const inactiveDot = { size: 8, color: theme.color.foreground.default.disabled };

export interface DotValues {
  welcomeSize: SharedValue<number>;
  welcomeColor: SharedValue<string>;
  benefitsSize: SharedValue<number>;
  benefitsColor: SharedValue<string>;
}

/** The number of the page that is seen. */
export interface DotsState {
  step: number;
}

const look = (size: SharedValue<number>, color: SharedValue<string>, dot: typeof activeDot) =>
  parallel<AnimCtx<DotsState>>([
    timingTo(size, dot.size, { duration: DOTS_MS }),
    timingTo(color, dot.color, { duration: DOTS_MS }),
  ]);

/** Lets the dot of the page that is seen stand out. */
export function dotsNavigationAnimation(values: DotValues) {
  // The place in this list is the page number. For step 1 the first pair goes to size 8 and the
  // second to 12.
  const dots = [
    [values.welcomeSize, values.welcomeColor],
    [values.benefitsSize, values.benefitsColor],
  ] as const;
  return parallel(
    dots.map(([size, color], page) =>
      ifElse(({ step }) => step === page, look(size, color, activeDot), look(size, color, inactiveDot)),
    ),
  );
}
