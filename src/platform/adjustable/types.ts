import type { ViewProps } from 'react-native';

/** An element whose value goes up and down: with swipes of a screen reader, or with the arrow keys in browsers. */
export interface Adjustable {
  label: string;
  hint?: string;
  /** Counted from 1, or from `minimum`. */
  value: number;
  count: number;
  minimum?: number;
  /** The value in words, where the number doesn't say it. */
  valueText?: string;
  incrementLabel: string;
  decrementLabel: string;
  onIncrement: () => void;
  onDecrement: () => void;
  /** What a press does. */
  onActivate?: () => void;
}

export type GetAdjustableProps = (adjustable: Adjustable) => ViewProps;
