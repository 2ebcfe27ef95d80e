import { type Ref, useImperativeHandle } from 'react';
import { useController } from 'react-hook-form';

import { ZANDDropdown, type ZANDDropdownProps } from '../dropdown/ZANDDropdown';
import { useInput } from '../useInput';
import { getErrorProps } from './getErrorProps';
import type { FieldHandle } from './useTextField';

type DropdownProps = Omit<ZANDDropdownProps, 'value' | 'onValueChange'> & {
  ref?: Ref<Pick<FieldHandle, 'clear'>>;
  name: string;
  /** The field looks wrong and says nothing: the screen does. */
  suppressErrorMessage?: boolean;
};

/** Each choice is checked at once, even in a form that otherwise waits for its submission. */
export function Dropdown({ ref, name, onBlur, suppressErrorMessage = false, ...props }: DropdownProps) {
  const { control, setValue, trigger } = useInput();
  const { field, fieldState } = useController({ name, control });
  const { uiState, errorMessage } = getErrorProps(fieldState.error, props);
  useImperativeHandle(ref, () => ({ clear: () => setValue(name, '') }));
  return (
    <ZANDDropdown
      {...props}
      errorMessage={suppressErrorMessage ? undefined : errorMessage}
      onBlur={() => {
        field.onBlur();
        onBlur?.();
      }}
      onValueChange={(value) => {
        field.onChange(value);
        trigger(name).catch(() => undefined); // what it found reaches the field by the form
      }}
      uiState={uiState}
      value={field.value as string | undefined}
    />
  );
}
