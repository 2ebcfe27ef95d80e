interface States {
  checked?: boolean;
  invalid?: boolean;
  required?: boolean;
  /** The id of the element that explains this one. */
  describedBy?: string;
  /** The id of what an open list shows. */
  controls?: string;
}

/** States that only browsers know how to tell a screen reader; phones pass over these properties. */
export const getBrowserStates = ({ checked, invalid, required, describedBy, controls }: States) => ({
  accessibilityChecked: checked,
  accessibilityInvalid: invalid || undefined,
  accessibilityRequired: required || undefined,
  accessibilityDescribedBy: describedBy,
  accessibilityControls: controls,
});
