import type { TextInputProps } from 'react-native';

import { useLocale } from '@/content/useLocale';
import { keepCaret } from '@/platform/caret/keepCaret';

import { getBrowserStates } from '../browserStates';
import { fieldLooks } from '../fieldLooks';
import { toLatinDigits } from '../toLatinDigits';
import { styles } from './styles';
import type { ZANDTextInputProps } from './types';

/** What the editable field itself is given: the caller's properties, and what the state of the field says. */
export function useFieldProps(props: ZANDTextInputProps, isLabelShown: boolean, errorId?: string): TextInputProps {
  const { t } = useLocale();
  const {
    label,
    uiState = 'Default',
    variant,
    hasOutline: _hasOutline,
    readOnly: _readOnly,
    numberOfLines: _numberOfLines,
    onPress: _onPress,
    errorMessage,
    prefix: _prefix,
    valueSuffix: _valueSuffix,
    leftIcon,
    rightIcon: _rightIcon,
    component: _component,
    accessibilityLabel,
    accessibilityRequired,
    labelStyle: _labelStyle,
    containerStyle: _containerStyle,
    inputContainerStyle: _inputContainerStyle,
    inputStyle,
    ref: _ref,
    style,
    placeholder,
    placeholderTextColor,
    ...others
  } = props;
  const isForm = variant === 'form';
  const isInvalid = uiState === 'Error';
  const isPassword = others.secureTextEntry !== undefined; // also while it can be seen
  const name = accessibilityLabel ?? label ?? '';
  const description = accessibilityRequired ? `${name}, ${t('common.required')}` : name;

  return {
    allowFontScaling: false,
    textAlignVertical: props.multiline || (isForm && isLabelShown) ? 'top' : 'center',
    ...others,
    ...getBrowserStates({ invalid: isInvalid, required: accessibilityRequired, describedBy: errorId }),
    accessibilityHint: isInvalid && errorMessage ? errorMessage : others.accessibilityHint,
    accessibilityLabel: t('components.zandTextInput.accessibilityLabel', { description }),
    onChangeText: (text) => {
      keepCaret();
      others.onChangeText?.(isPassword ? text : toLatinDigits(text));
    },
    accessibilityState: Object.assign({}, others.accessibilityState, { invalid: isInvalid }),
    placeholder: isForm && isLabelShown ? '' : placeholder,
    placeholderTextColor:
      placeholderTextColor ?? (isInvalid ? fieldLooks.Default.textColor : fieldLooks[uiState].textColor),
    style: [
      styles.value,
      !props.multiline && styles.touchArea,
      { color: fieldLooks[uiState].textColor },
      inputStyle,
      style,
      isForm && isInvalid && styles.valueWithFormError,
      props.multiline && !(isForm && leftIcon) && styles.stretched,
    ],
  };
}
