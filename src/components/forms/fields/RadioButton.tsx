import { useController } from 'react-hook-form';

import { ZANDRadioButton, type ZANDRadioButtonProps } from '../choice/ZANDRadioButton';
import { useInput } from '../useInput';

type RadioButtonProps<Value> = Pick<ZANDRadioButtonProps, 'accessibilityLabel' | 'disabled' | 'testID'> & {
  /** Buttons of one name form a group, of which one is chosen. */
  name: string;
  fieldValue: Value;
  onValueChange?: (value: Value) => void;
};

/** Writes silently: a press neither validates the form nor marks the field as touched. */
export function RadioButton<Value = string>({
  name,
  accessibilityLabel = '',
  fieldValue,
  onValueChange,
  ...props
}: RadioButtonProps<Value>) {
  const { control, setValue } = useInput();
  const { field } = useController({ name, control });
  return (
    <ZANDRadioButton
      {...props}
      accessibilityLabel={accessibilityLabel}
      selected={field.value === fieldValue}
      setSelected={() => {
        setValue(name, fieldValue);
        onValueChange?.(fieldValue);
      }}
    />
  );
}
