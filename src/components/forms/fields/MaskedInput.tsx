import { type Ref, useImperativeHandle } from 'react';

import { type Mask, maskTyped, unmaskText } from '../masks/masks';
import { ZANDTextInput, type ZANDTextInputProps } from '../textInput/ZANDTextInput';
import { type BoundProps, type FieldHandle, useTextField } from './useTextField';

type MaskedInputProps = BoundProps<ZANDTextInputProps> & {
  ref?: Ref<Pick<FieldHandle, 'focus' | 'clear'>>;
  mask?: Mask;
  /** Receives the text in its mask, as the form holds it. */
  onChangeText?: (masked: string) => void;
  /** Receives all letters and digits that were typed, those beyond the mask too. */
  onUnmaskedChange?: (unmasked: string) => void;
};

export function MaskedInput({ ref, mask, onChangeText, onUnmaskedChange, ...props }: MaskedInputProps) {
  const { value = '', change, bound, handle } = useTextField(props);
  const { name: _name, ...others } = props;
  useImperativeHandle(ref, () => ({ focus: handle.focus, clear: handle.clear }));
  return (
    <ZANDTextInput
      {...others}
      {...bound}
      onChangeText={(text) => {
        const masked = maskTyped(value, text, mask);
        change(masked);
        onChangeText?.(masked);
        onUnmaskedChange?.(unmaskText(text));
      }}
      value={maskTyped(value, value, mask)}
    />
  );
}
