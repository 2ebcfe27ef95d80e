import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { useController } from 'react-hook-form';

import { ZANDDropdown, type ZANDDropdownProps } from '../dropdown/ZANDDropdown';
import type { DropdownOption } from '../dropdown/types';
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
  const value = field.value as string | undefined;
  const clear = () => setValue(name, '');
  useImperativeHandle(ref, () => ({ clear }));
  useDropLostChoice(props.options, value, clear);
  return (
    <ZANDDropdown
      {...props}
      errorMessage={suppressErrorMessage ? undefined : errorMessage}
      onBlur={() => {
        field.onBlur();
        onBlur?.();
      }}
      onValueChange={(chosen) => {
        field.onChange(chosen);
        trigger(name).catch(() => undefined); // what it found reaches the field by the form
      }}
      uiState={uiState}
      value={value}
    />
  );
}

/**
 * A choice goes with its option. Another country brings other states: "CA" is none of China's, and its "MO" is Macau, not
 * Missouri. The same list in another language loses nothing.
 */
function useDropLostChoice(options: readonly DropdownOption[], value: string | undefined, drop: () => void) {
  const last = useRef({ options, value });
  useEffect(() => {
    const { options: old, value: oldValue } = last.current;
    last.current = { options, value };
    if (value !== oldValue || hasSameValues(options, old)) return;
    const find = (list: readonly DropdownOption[]) => list.find((option) => option.value === value)?.label;
    if (find(old) !== undefined && find(old) !== find(options)) drop();
  });
}

const hasSameValues = (some: readonly DropdownOption[], others: readonly DropdownOption[]) =>
  some === others ||
  (some.length === others.length && some.every(({ value }) => others.some((other) => other.value === value)));
