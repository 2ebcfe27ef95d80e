import { Pressable, View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { fieldLooks } from '../fieldLooks';
import { EndIcon } from './EndIcon';
import { getBoxStyle, styles } from './styles';
import type { ZANDTextInputProps } from './types';

/** A label above a value of up to two lines. The whole box is pressed. */
export function TwoLineDisplay(props: ZANDTextInputProps) {
  const { label, value = '', prefix = '', uiState = 'Default', onPress } = props;
  const look = fieldLooks[uiState];
  return (
    <Pressable
      disabled={uiState === 'Locked' || uiState === 'Disabled'}
      onPress={onPress}
      role={onPress && 'button'}
      style={getBoxStyle(props)}
      testID={props.testID}
    >
      {props.leftIcon}
      <View style={styles.column}>
        <ZANDText style={[styles.label, look.twoLines && { color: look.twoLines.labelColor }, props.labelStyle]}>
          {label}
        </ZANDText>
        <View style={[styles.row, props.inputContainerStyle]}>
          <ZANDText numberOfLines={2} style={[styles.value, props.inputStyle, { color: look.textColor }]}>
            {prefix + value}
          </ZANDText>
          {props.valueSuffix}
        </View>
      </View>
      <EndIcon rightIcon={props.rightIcon} uiState={uiState} />
    </Pressable>
  );
}
