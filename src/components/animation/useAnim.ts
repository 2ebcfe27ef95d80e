import { useEffect, useLayoutEffect, useState } from 'react';

import { createRunner, type RunnerOptions } from './createRunner';
import type { AnimatedValues, AnimCtx, AnimStep } from './types';

type Build<Values, State extends object> = (values: Values) => AnimStep<AnimCtx<State>>;
type Controls<State extends object> = ReturnType<typeof createRunner<AnimatedValues, State>>['controls'];

/**
 * Plays the tree of steps that `build` makes of the values, anew for each run. An owner whose animation never ends aborts it
 * when it goes away. The initial state, read once, holds the owner's own fields of the context.
 */
export function useAnim<Values extends AnimatedValues, State extends object>(
  values: Values,
  build: Build<Values, NoInfer<State>>,
  options: Partial<RunnerOptions> & { initialState: State },
): Controls<State>;
export function useAnim<Values extends AnimatedValues>(
  values: Values,
  build: Build<Values, object>,
  options?: Partial<RunnerOptions>,
): Controls<object>;
export function useAnim<Values extends AnimatedValues, State extends object>(
  values: Values,
  build: Build<Values, State>,
  options: Partial<RunnerOptions> & { initialState?: State } = {},
): Controls<State> {
  const { replaceRunning = false, restartFromAbortDurationMs = 100, initialState = {} as State } = options;
  const setup = { values, build, replaceRunning, restartFromAbortDurationMs };
  const [runner] = useState(() => createRunner(setup, initialState));

  useLayoutEffect(() => runner.update(setup));
  useEffect(() => runner.captureStartValues(), [runner]);
  return runner.controls;
}
