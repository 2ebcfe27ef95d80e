/*
 * Lets animation steps ask a context of any shape whether it has ended, can pause or follows
 * sequence events. The checks look for hooks by name, and a context without the pause hooks counts
 * as running, so waitIfPaused returns without waiting.
 */
import type { AnimHooks, AnimOutcome } from './types';

// Steps take any record for a context: they look at what it has.
type Hooks = Partial<AnimHooks>;

/**
 * An empty abort reason still counts, as its type is tested and not its content.
 */
export function isAbortedOrErrored(context: object): boolean {
  const { abortReason, error } = context as Partial<AnimOutcome>;
  return typeof abortReason === 'string' || error instanceof Error;
}

export const isPauseAwareCtx = (context: object): context is Hooks =>
  'isPaused' in context && 'waitForResume' in context;

/**
 * One of the three hooks is enough here, so a caller must still check for the one it wants to
 * call.
 */
export const isSequenceStepAwareCtx = (context: object): context is Hooks =>
  'enterSequenceScope' in context || 'exitSequenceScope' in context || 'shouldSoftPauseOnSequenceEvent' in context;

export const isPausedCtx = (context: object): boolean => isPauseAwareCtx(context) && context.isPaused?.() === true;

/**
 * The pause is looked at once, on entry: a step that should stop for later pauses has to call this
 * again.
 */
export async function waitIfPaused(context: object): Promise<void> {
  if (isPausedCtx(context)) await (context as Hooks).waitForResume?.();
}
