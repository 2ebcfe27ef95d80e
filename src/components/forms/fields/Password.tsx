import { useState } from 'react';
import { Pressable, StyleSheet, type TextInputProps } from 'react-native';
import { useController, type RegisterOptions } from 'react-hook-form';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { ZANDTextInput, type ZANDTextInputProps } from '../textInput/ZANDTextInput';
import { useInput } from '../useInput';

type PasswordProps = Pick<
  ZANDTextInputProps,
  'label' | 'placeholder' | 'containerStyle' | 'labelStyle' | 'inputStyle' | 'testID' | 'editable'
> & {
  name: string;
  rules?: RegisterOptions;
  showPasswordLabel?: string;
  hidePasswordLabel?: string;
  onBlur?: TextInputProps['onBlur'];
  onValueChange?: (text: string) => void;
};

/** A password, hidden until the guest asks to see it. It only looks wrong: the screen says what is. */
export function Password(props: PasswordProps) {
  const {
    name,
    rules,
    showPasswordLabel,
    hidePasswordLabel,
    onBlur,
    onValueChange,
    editable = true,
    ...others
  } = props;
  const { t } = useLocale();
  const { control } = useInput();
  const { field, fieldState } = useController({ name, control, rules });
  const { ref, value } = field;
  const [isShown, setIsShown] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const { brand } = theme.color.foreground;

  return (
    <ZANDTextInput
      {...others}
      autoCapitalize="none"
      editable={editable}
      onBlur={(event) => {
        setIsFocused(false);
        field.onBlur();
        onBlur?.(event);
      }}
      onChangeText={(text) => {
        field.onChange(text);
        onValueChange?.(text);
      }}
      onFocus={() => setIsFocused(true)}
      ref={ref}
      rightIcon={
        <Pressable
          accessibilityLabel={
            isShown
              ? (hidePasswordLabel ?? t('enrollment.password.accessibility.hidePassword'))
              : (showPasswordLabel ?? t('enrollment.password.accessibility.showPassword'))
          }
          accessibilityRole="button"
          hitSlop={theme.spacing.sm}
          onPress={() => setIsShown(!isShown)}
          style={styles.eye}
        >
          <ZANDIcons
            height={24}
            icon={isShown ? 'eyeOff' : 'eye'}
            stroke={isFocused ? brand.primary : theme.color.border.default.subtle}
            width={24}
          />
        </Pressable>
      }
      secureTextEntry={!isShown}
      textContentType="none"
      uiState={fieldState.error ? 'Error' : 'Default'}
      value={(value as string | undefined) ?? ''}
    />
  );
}

// The button is higher than a line of text, and must not move it.
const styles = StyleSheet.create({ eye: { marginVertical: -theme.spacing.sm, padding: theme.spacing.xs } });
