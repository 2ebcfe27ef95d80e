/*
 * Binds a `ZANDCheckbox` to a form field: `useController` supplies the value, and a press writes
 * its opposite back with `setValue`.
 */
import { useController } from 'react-hook-form';

import { ZANDCheckbox, type ZANDCheckboxProps } from '../choice/ZANDCheckbox';
import { useInput } from '../useInput';

type CheckboxProps = Pick<ZANDCheckboxProps, 'accessibilityLabel' | 'disabled' | 'testID' | 'whiteBackground'> & {
  name: string;
  onValueChange?: (isChecked: boolean) => void;
};

/** Writes silently: a press neither validates the form nor marks the field as touched. */
export function Checkbox({ name, accessibilityLabel = '', onValueChange, ...props }: CheckboxProps) {
  const { control, setValue } = useInput();
  // A field without a value counts as unchecked, so the first press writes true.
  const isChecked = Boolean(useController({ name, control }).field.value);
  return (
    <ZANDCheckbox
      {...props}
      accessibilityLabel={accessibilityLabel}
      onPress={() => {
        setValue(name, !isChecked);
        // Called after the form has been given the same value.
        onValueChange?.(!isChecked);
      }}
      selected={isChecked}
    />
  );
}
