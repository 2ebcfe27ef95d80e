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
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'autoComplete'
  | 'containerStyle'
  | 'editable'
  | 'hasOutline'
  | 'inputStyle'
  | 'label'
  | 'labelStyle'
  | 'placeholder'
  | 'testID'
  | 'variant'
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
    containerStyle,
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
      autoCorrect={false} // once it is shown, keyboards would learn it and browsers send it to their spell checkers
      containerStyle={[props.variant === 'form' && styles.form, containerStyle]}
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
      textContentType={props.autoComplete ? undefined : 'none'}
      uiState={fieldState.error ? 'Error' : 'Default'}
      value={(value as string | undefined) ?? ''}
    />
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  // The button is higher than a line of text, and must not move it.
  eye: { marginVertical: -spacing.sm, padding: spacing.xs },
  // Other fields grow when they are wrong, for a message that this one never has.
  form: { gap: 0, height: spacing['4xl'], justifyContent: 'center' },
});
