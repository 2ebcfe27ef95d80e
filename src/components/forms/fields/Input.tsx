/*
 * Binds a `ZANDTextInput` to a form field by way of `useTextField`, and offers that hook's handle
 * to the parent's ref.
 */
import { type Ref, useImperativeHandle } from 'react';

import { ZANDTextInput, type ZANDTextInputProps } from '../textInput/ZANDTextInput';
import { type BoundProps, type FieldHandle, useTextField } from './useTextField';

export function Input({ ref, ...props }: BoundProps<ZANDTextInputProps> & { ref?: Ref<FieldHandle> }) {
  const { value, change, bound, handle } = useTextField(props);
  const { name: _name, onChangeText, ...others } = props;
  useImperativeHandle(ref, () => handle);
  return (
    <ZANDTextInput
      {...others}
      {...bound}
      onChangeText={(text) => {
        // The form's change runs first, then the caller's own handler.
        change(text);
        onChangeText?.(text);
      }}
      value={value}
    />
  );
}
