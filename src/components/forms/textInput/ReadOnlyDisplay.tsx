import { Pressable, View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { fieldLooks } from '../fieldLooks';
import { EndIcon } from './EndIcon';
import { getBoxStyle, styles } from './styles';
import type { ZANDTextInputProps } from './types';

/** Looks like a field, and is pressed instead of typed in. */
export function ReadOnlyDisplay(props: ZANDTextInputProps) {
  const { label, value, placeholder = '', prefix = '', uiState = 'Default', onPress } = props;
  return (
    <View style={getBoxStyle(props)}>
      <Pressable
        accessibilityLabel={props.accessibilityLabel}
        disabled={uiState === 'Locked' || uiState === 'Disabled'}
        onPress={onPress}
        role={onPress && 'button'}
        style={styles.column}
        testID={props.testID}
      >
        {Boolean(label) && <ZANDText style={[styles.label, props.labelStyle]}>{label}</ZANDText>}
        <View style={[styles.row, props.inputContainerStyle]}>
          {props.leftIcon}
          <ZANDText style={[styles.value, props.inputStyle, !value && { color: fieldLooks[uiState].textColor }]}>
            {prefix + (value || placeholder)}
          </ZANDText>
          {props.valueSuffix}
        </View>
      </Pressable>
      <EndIcon rightIcon={props.rightIcon} uiState={uiState} />
    </View>
  );
}
