import type { Ref } from 'react';

export interface PickerItem {
  label: string;
  value: string;
}

export interface PickerHandle {
  /** Opens the list, as a press on the field does. */
  open(): void;
}

export interface PickerProps {
  ref?: Ref<PickerHandle>;
  items: readonly PickerItem[];
  /** The present choice; there may be none. */
  value?: string;
  /** Where the list starts when there is no choice yet. */
  startValue?: string;
  /** A pick is reported even if it is the first item, or the present choice where the platform tells. */
  onPick: (value: string) => void;
  enabled?: boolean;
  /** The platform's own display lies invisible over what the field draws. */
  isHidden?: boolean;
  iconColor?: string;
  iconRippleColor?: string;
  accessibilityLabel: string;
  accessibilityHint?: string;
  isInvalid?: boolean;
  isRequired?: boolean;
  /** The id of the text that explains what is wrong. */
  describedBy?: string;
  /** For lists that the app itself must frame. */
  texts: { done: string; cancel: string };
  testID?: string;
}
