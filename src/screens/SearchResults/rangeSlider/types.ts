/** Whole numbers: what is chosen, and what can be. */
export interface Range {
  minValue: number;
  maxValue: number;
  minimumValue: number;
  maximumValue: number;
}

export type ChangeRange = (minValue: number, maxValue: number) => void;
