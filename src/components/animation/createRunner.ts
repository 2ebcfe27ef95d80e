import { cancelAnimation, type SharedValue } from 'react-native-reanimated';

import { createPauseGate } from './createPauseGate';
import { createSequenceBudget } from './createSequenceBudget';
import { createStartValues } from './createStartValues';
import type { AnimatedValues, AnimCtx, AnimHooks, AnimStep } from './types';

export interface RunnerOptions {
  /** A run that starts while another plays cuts that one short, instead of being passed over. */
  replaceRunning: boolean;
  /** How long the values take back to their start after an abort. */
  restartFromAbortDurationMs: number;
}

/** What the owner may change from one drawing to the next. */
export interface RunnerSetup<Values extends AnimatedValues, State extends object> extends RunnerOptions {
  values: Values;
  build: (values: Values) => AnimStep<AnimCtx<State>>;
}

const toError = (failure: unknown) => (failure instanceof Error ? failure : new Error('Animation failed'));

/**
 * Plays a screen's animation. Every start and every abort begins a new generation: a run that finds it has changed while it
 * waited is stale, and touches nothing any more.
 */
export function createRunner<Values extends AnimatedValues, State extends object>(
  firstSetup: RunnerSetup<Values, State>,
  initialState: State,
) {
  let setup = firstSetup;
  let generation = 0;
  let isRunning = false;
  const gate = createPauseGate();
  const budget = createSequenceBudget();
  const startValues = createStartValues();

  const stopValues = () => {
    for (const value of Object.values(setup.values)) cancelAnimation(value as SharedValue<number | string>);
  };
  const softPause = () => {
    if (isRunning) gate.close();
  };
  const pause = () => {
    softPause();
    if (isRunning) stopValues();
  };
  const resume = () => {
    if (gate.isClosed()) gate.open();
  };
  const softAbort = (reason = 'soft-abort') => {
    generation += 1;
    isRunning = false;
    budget.reset();
    // The steps hold this very record: marked before they are let go, none of them starts again.
    Object.assign(context, { done: true, abortReason: reason, error: undefined });
    gate.open();
  };
  const hardAbort = (reason = 'hard-abort') => {
    stopValues();
    softAbort(reason);
  };

  const hooks: AnimHooks = {
    pause,
    softPause,
    resume,
    isPaused: gate.isClosed,
    waitForResume: gate.wait,
    softAbort,
    hardAbort,
    enterSequenceScope: budget.enter,
    exitSequenceScope: budget.exit,
    shouldSoftPauseOnSequenceEvent: budget.spend,
  };
  const fresh = { done: false, abortReason: undefined, error: undefined, ...hooks };
  let context: AnimCtx<State> = { ...initialState, ...fresh };

  const setContext = (partial?: Partial<State>) => Object.assign(context, partial);

  const start = async (isReplacement: boolean): Promise<AnimCtx<State>> => {
    const isRewindDue = !isReplacement && typeof context.abortReason === 'string';
    generation += 1;
    const own = generation;
    const isStale = () => own !== generation;
    isRunning = true;
    gate.open();
    context = { ...context, ...fresh };
    try {
      if (isRewindDue) await startValues.restore(setup.values, setup.restartFromAbortDurationMs);
      if (!isStale()) await gate.wait();
      if (isStale()) return context;
      const result = await setup.build(setup.values).run(context);
      if (!isStale()) context = { ...result, ...hooks };
      return context;
    } catch (failure) {
      const failed = { ...context, done: true, abortReason: undefined, error: toError(failure) };
      if (!isStale()) context = failed;
      return failed;
    } finally {
      if (!isStale()) {
        isRunning = false;
        budget.reset();
      }
    }
  };

  const run = async (partial?: Partial<State>): Promise<AnimCtx<State>> => {
    setContext(partial);
    budget.clear();
    if (gate.isClosed()) {
      gate.open();
      return context;
    }
    if (!isRunning) return start(false);
    if (!setup.replaceRunning) return context;
    hardAbort('replaced-by-new-run');
    return start(true);
  };

  const step = async (partial?: Partial<State>): Promise<AnimCtx<State>> => {
    setContext(partial);
    budget.add();
    if (gate.isClosed()) gate.open();
    else if (!isRunning) void start(false);
    return context;
  };

  return {
    /** What owners hold: these stay the same for the owner's whole life. */
    controls: { run, step, setContext, pause, softPause, resume, isPaused: gate.isClosed, softAbort, hardAbort },
    captureStartValues: () => void startValues.capture(setup.values),
    update: (latest: RunnerSetup<Values, State>) => {
      setup = latest;
    },
  };
}
