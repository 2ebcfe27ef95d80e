import type { Ref } from 'react';
import { TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { EndIcon } from './EndIcon';
import { styles } from './styles';
import type { ZANDTextInputProps } from './types';

type ValueRowProps = Pick<
  ZANDTextInputProps,
  'component' | 'leftIcon' | 'multiline' | 'prefix' | 'rightIcon' | 'uiState' | 'valueSuffix'
> & {
  inputRef?: Ref<TextInput>;
  field: TextInputProps;
  style?: StyleProp<ViewStyle>;
};

/** The field with what stands before and after the value. It keeps its place among them: moved, it would lose the keyboard. */
export function ValueRow({ component: Field = TextInput, prefix, field, inputRef, ...row }: ValueRowProps) {
  return (
    <View style={[styles.row, row.multiline && styles.stretched, row.style]}>
      {row.leftIcon}
      {Boolean(prefix && field.value) && <ZANDText style={[field.style, styles.prefix]}>{prefix}</ZANDText>}
      <Field {...field} ref={inputRef} />
      {row.valueSuffix}
      <EndIcon rightIcon={row.rightIcon} uiState={row.uiState} />
    </View>
  );
}
