import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { InputUIState } from '../fieldLooks';

export interface DropdownOption {
  label: string;
  value: string;
  /** Another name by which the filter finds it. */
  alias?: string;
}

export interface ZANDDropdownProps {
  options: readonly DropdownOption[];
  value?: string;
  onValueChange?: (value: string) => void;
  /** The choosing ended. */
  onBlur?: () => void;
  placeholder?: string;
  /** When false, a missing value counts as the first option. */
  allowEmptySelection?: boolean;
  label?: string;
  /** The label shows only with a choice or while one is made. */
  floatingLabel?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  leftIcon?: ReactNode;
  chevronColor?: string;
  hasOutline?: boolean;
  uiState?: InputUIState;
  readOnly?: boolean;
  /** Opens a sheet with a filter instead of the system's own list. */
  searchable?: boolean;
  errorMessage?: string;
  testID?: string;
  selectedValueTestID?: string;
  accessibilityLabel?: string;
  accessibilityRequired?: boolean;
  onOpen?: () => void;
  /** The sheet was left without a choice. */
  onCancel?: () => void;
  dropdownIconColor?: string;
  dropdownIconRippleColor?: string;
  hideNativePickerDisplay?: boolean;
}
