import { isAbortedOrErrored, isSequenceStepAwareCtx } from './context';
import type { AnimHooks, AnimStep } from './types';

const ignore = () => undefined;

/** A step of the caller's own. It completes with the context that it was given. */
export const anim = <Context extends object>(run: AnimStep<Context>['run'], label?: string): AnimStep<Context> => ({
  label,
  run,
  abort: ignore,
});

/** A step made of others, which hear of its abort. */
const compose = <Context extends object>(
  children: readonly AnimStep<Context>[],
  run: AnimStep<Context>['run'],
  label?: string,
): AnimStep<Context> => ({
  label,
  run,
  abort: (reason, detail) => {
    for (const child of children) child.abort(reason, detail);
  },
});

/** One after another. A run that is played step by step pauses between the children of its outermost sequence. */
export const sequence = <Context extends object>(
  steps: readonly AnimStep<Context>[],
  label?: string,
): AnimStep<Context> => compose(steps, (context) => playInOrder(steps, context), label);

export const sequenceOf = sequence;

async function playInOrder<Context extends object>(steps: readonly AnimStep<Context>[], given: Context) {
  let context = given;
  const token = isSequenceStepAwareCtx(context) ? context.enterSequenceScope?.() : undefined;
  try {
    for (const step of steps) {
      if (isAbortedOrErrored(context)) break;
      context = await step.run(context);
      if (token !== undefined) pauseIfDue(context, token);
    }
  } finally {
    if (token !== undefined && isSequenceStepAwareCtx(context)) context.exitSequenceScope?.();
  }
  return context;
}

function pauseIfDue(context: Partial<AnimHooks>, token: number) {
  if (isSequenceStepAwareCtx(context) && context.shouldSoftPauseOnSequenceEvent?.(token)) context.softPause?.();
}

/** All at once. If one fails, the others play on to their own ends. */
export const parallel = <Context extends object>(
  steps: readonly AnimStep<Context>[],
  label?: string,
): AnimStep<Context> =>
  compose(
    steps,
    async (context) => {
      const results = await Promise.all(steps.map(async (step) => step.run(context)));
      return results.find((result) => result && isAbortedOrErrored(result)) ?? results.at(-1) ?? context;
    },
    label,
  );

/** Chosen when its turn comes. */
export const ifElse = <Context extends object>(
  predicate: (context: Context) => boolean,
  whenTrue: AnimStep<Context>,
  whenFalse: AnimStep<Context>,
  label?: string,
): AnimStep<Context> =>
  compose(
    [whenTrue, whenFalse],
    async (context) => {
      if (isAbortedOrErrored(context)) return context;
      return (predicate(context) ? whenTrue : whenFalse).run(context);
    },
    label,
  );

/** Again and again while the predicate holds, asked before each pass. */
export const repeatUntil = <Context extends object>(
  predicate: (context: Context) => boolean,
  step: AnimStep<Context>,
  label?: string,
): AnimStep<Context> =>
  compose(
    [step],
    async (given) => {
      let context = given;
      while (predicate(context) && !isAbortedOrErrored(context)) context = await step.run(context);
      return context;
    },
    label,
  );

export const repeat = <Context extends object>(
  count: number,
  step: AnimStep<Context>,
  label?: string,
): AnimStep<Context> =>
  compose(
    [step],
    async (given) => {
      let context = given;
      for (let pass = 1; pass <= count && !isAbortedOrErrored(context); pass++) context = await step.run(context);
      return context;
    },
    label,
  );
