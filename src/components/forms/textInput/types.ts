import type { ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { InputUIState } from '../fieldLooks';

/** What is not named here goes to the editable field. */
export type ZANDTextInputProps = Omit<TextInputProps, 'readOnly' | 'numberOfLines' | 'onPress'> & {
  ref?: Ref<TextInput>;
  label?: string;
  uiState?: InputUIState;
  /** "form" floats the label in once there is a value, and prints the error under the field. */
  variant?: 'default' | 'form';
  hasOutline?: boolean;
  /** Shows the value in a field that is pressed instead of typed in. */
  readOnly?: boolean;
  /** 2 shows the label above a value of up to two lines, to be pressed as well. */
  numberOfLines?: number;
  onPress?: () => void;
  errorMessage?: string;
  prefix?: string;
  valueSuffix?: ReactNode;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Takes the place of the native field, for example within a sheet. */
  component?: ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
  accessibilityRequired?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};
