import type { ViewProps } from 'react-native';

/** An element whose value goes up and down: with swipes of a screen reader, or with the arrow keys in browsers. */
export interface Adjustable {
  label: string;
  hint?: string;
  /** Counted from 1. */
  value: number;
  count: number;
  incrementLabel: string;
  decrementLabel: string;
  onIncrement: () => void;
  onDecrement: () => void;
  /** What a press does. */
  onActivate?: () => void;
}

export type GetAdjustableProps = (adjustable: Adjustable) => ViewProps;
