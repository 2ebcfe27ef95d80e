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

/** The field with what stands before and after the value. */
export function ValueRow({ component: Field = TextInput, prefix, field, inputRef, ...row }: ValueRowProps) {
  const input = <Field {...field} ref={inputRef} />;
  return (
    <View style={[styles.row, row.multiline && styles.stretched, row.style]}>
      {row.leftIcon}
      {prefix ? (
        <View style={styles.prefixRow}>
          {Boolean(field.value) && <ZANDText style={[field.style, styles.prefix]}>{prefix}</ZANDText>}
          {input}
        </View>
      ) : (
        input
      )}
      {row.valueSuffix}
      <EndIcon rightIcon={row.rightIcon} uiState={row.uiState} />
    </View>
  );
}
