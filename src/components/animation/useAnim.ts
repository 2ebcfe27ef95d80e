import { useEffect, useLayoutEffect, useState } from 'react';

import { createRunner, type RunnerSetup } from './createRunner';
import type { AnimatedValues } from './types';

type AnimOptions<Values extends AnimatedValues, State extends object> = Partial<
  Pick<RunnerSetup<Values, State>, 'replaceRunning' | 'restartFromAbortDurationMs'>
> & {
  /** The owner's own fields of the context. Read once. */
  initialState?: State;
};

/**
 * Plays the tree of steps that `build` makes of the values, anew for each run. An owner whose animation never ends aborts it
 * when it goes away.
 */
export function useAnim<Values extends AnimatedValues, State extends object = object>(
  values: Values,
  build: RunnerSetup<Values, State>['build'],
  options: AnimOptions<Values, State> = {},
) {
  const { replaceRunning = false, restartFromAbortDurationMs = 100, initialState = {} as State } = options;
  const setup = { values, build, replaceRunning, restartFromAbortDurationMs };
  const [runner] = useState(() => createRunner(setup, initialState));

  useLayoutEffect(() => runner.update(setup));
  useEffect(() => runner.captureStartValues(), [runner]);
  return runner.controls;
}
