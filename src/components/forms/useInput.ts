import { useRef } from 'react';
import { useFormContext } from 'react-hook-form';

/** What a field needs of the form around it, and a reference for the control under the field. */
export function useInput<Control>() {
  const { control, setValue, trigger } = useFormContext();
  const inputRef = useRef<Control>(null);
  return { control, setValue, trigger, inputRef };
}
