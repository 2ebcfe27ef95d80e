interface States {
  checked?: boolean;
  invalid?: boolean;
  required?: boolean;
  /** The id of the element that explains this one. */
  describedBy?: string;
}

/** States that only browsers know how to tell a screen reader; phones pass over these properties. */
export const getBrowserStates = ({ checked, invalid, required, describedBy }: States) => ({
  accessibilityChecked: checked,
  accessibilityInvalid: invalid || undefined,
  accessibilityRequired: required || undefined,
  accessibilityDescribedBy: describedBy,
});
