import type { SharedValue, WithTimingConfig } from 'react-native-reanimated';

/** A number or a colour that a screen draws with. */
export type AnimatedValue = SharedValue<number> | SharedValue<string>;
export type AnimatedValues = Record<string, AnimatedValue>;
export type TimingOptions = Pick<WithTimingConfig, 'duration' | 'easing'>;

/** One step of an animation. */
export interface AnimStep<Context extends object> {
  /** For whoever looks into a tree of steps; nothing reads it. */
  label?: string;
  run: (context: Context) => Promise<Context>;
  abort: (reason?: string, detail?: unknown) => void;
}

/** What the runner lets steps do while it plays them. */
export interface AnimHooks {
  /** Stops every value where it stands. */
  pause: () => void;
  /** Lets what moves come to its end, and holds the next step. */
  softPause: () => void;
  resume: () => void;
  isPaused: () => boolean;
  waitForResume: () => Promise<void>;
  softAbort: (reason?: string) => void;
  hardAbort: (reason?: string) => void;
  enterSequenceScope: () => number;
  exitSequenceScope: () => void;
  shouldSoftPauseOnSequenceEvent: (token: number) => boolean;
}

export interface AnimOutcome {
  /** Set by an abort or a failure; a run that plays to its end leaves it as it was. */
  done: boolean;
  abortReason?: string;
  error?: Error;
}

/**
 * What flows through the steps of a run: the owner's fields, the outcome and the hooks. Aborts mark this very record, so a
 * step passes on the one it was given, never a copy.
 */
export type AnimCtx<State extends object = object> = State & AnimOutcome & AnimHooks;
