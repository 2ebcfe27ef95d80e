/*
 * Binds a `ZANDPhoneInput` to a form field by way of `useTextField`, and offers that hook's handle
 * to the parent's ref.
 */
import { type Ref, useImperativeHandle } from 'react';

import { ZANDPhoneInput, type ZANDPhoneInputProps } from '../phone/ZANDPhoneInput';
import { type BoundProps, type FieldHandle, useTextField } from './useTextField';

export function PhoneNumberInput({ ref, ...props }: BoundProps<ZANDPhoneInputProps> & { ref?: Ref<FieldHandle> }) {
  // A field without a value is shown as empty text.
  const { value = '', change, bound, handle } = useTextField(props);
  const { name: _name, onChangeText, ...others } = props;
  useImperativeHandle(ref, () => handle);
  return (
    <ZANDPhoneInput
      {...others}
      {...bound}
      onChangeText={(text) => {
        change(text);
        onChangeText?.(text);
      }}
      value={value}
    />
  );
}
