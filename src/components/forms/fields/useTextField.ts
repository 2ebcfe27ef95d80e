import type { TextInput } from 'react-native';
import { useController } from 'react-hook-form';

import type { ZANDTextInputProps } from '../textInput/ZANDTextInput';
import { useInput } from '../useInput';
import { getErrorProps } from './getErrorProps';

export type BoundProps<Props> = Omit<Props, 'value' | 'ref'> & { name: string };

export interface FieldHandle {
  focus: () => void;
  blur: () => void;
  /** Leaves the value "", unvalidated. */
  clear: () => void;
}

/** Binds a text field to the form: the form hears of each change and blur first, then the caller. */
export function useTextField({ name, onBlur, ...props }: BoundProps<ZANDTextInputProps>) {
  const { control, setValue, inputRef } = useInput<TextInput>();
  const { field, fieldState } = useController({ name, control });

  const handle: FieldHandle = {
    focus: () => inputRef.current?.focus(),
    blur: () => inputRef.current?.blur(),
    clear: () => setValue(name, ''),
  };
  const bound: ZANDTextInputProps = {
    ...getErrorProps(fieldState.error, props),
    onBlur: (event) => {
      field.onBlur();
      onBlur?.(event);
    },
    // The form has its own: it moves the focus to the first field that stops a submission.
    ref: (input) => {
      inputRef.current = input;
      field.ref(input);
    },
  };
  return { value: field.value as string | undefined, change: field.onChange as (text: string) => void, bound, handle };
}
