export interface WheelItem {
  label: string;
  value: number;
}

/** A short list that turns under a finger; the item in its middle is the choice. */
export interface WheelProps {
  items: readonly WheelItem[];
  /** Where the wheel begins, and from then on what it has reported. */
  value: number;
  onChange: (value: number) => void;
  accessibilityLabel: string;
  testID?: string;
}
