import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { PasswordChecklist } from '../../shared/password/PasswordChecklist';
import { EnrollmentIds } from '../EnrollmentIds';
import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { FormFieldError } from '../FormFieldError';

interface PasswordSectionProps {
  onPasswordsBlur?: (password: string, confirmPassword: string) => void;
  editable?: boolean;
}

/** The new password, typed twice. Both fields are one matter: they look wrong together, and one message tells why. */
export function PasswordSection({ onPasswordsBlur, editable = true }: PasswordSectionProps) {
  const { t } = useLocale();
  const { control, getValues, trigger } = useFormContext<EnrollmentFormValues>();
  const [password, confirmPassword] = useWatch({ control, name: ['password', 'confirmPassword'] });
  const { errors } = useFormState({ control, name: ['password', 'confirmPassword'] });
  const hasError = Boolean(errors.password ?? errors.confirmPassword);

  const leaveField = async () => {
    await trigger('password');
    await trigger('confirmPassword');
    onPasswordsBlur?.(...getValues(['password', 'confirmPassword']));
  };
  const getProps = (name: 'password' | 'confirmPassword', label: string) => ({
    name,
    accessibilityLabel: label,
    autoComplete: 'new-password' as const,
    containerStyle: styles.field,
    editable,
    onBlur: () => void leaveField(),
    placeholder: label,
  });
  return (
    <View style={styles.section}>
      <View style={[styles.pair, hasError && styles.wrong]}>
        <ZANDForm.Password
          {...getProps('password', t('enrollment.password.placeholder'))}
          testID={EnrollmentIds.passwordInput}
        />
        <View style={[styles.rule, hasError && styles.wrongRule]} />
        <ZANDForm.Password
          {...getProps('confirmPassword', t('enrollment.password.confirmPlaceholder'))}
          testID={EnrollmentIds.confirmPasswordInput}
        />
      </View>
      <FormFieldError error={errors.confirmPassword} style={styles.error} />
      <PasswordChecklist confirmation={confirmPassword} password={password} />
    </View>
  );
}

const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  pair: {
    ...theme.shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
  },
  wrong: { borderColor: color.foreground.system.error },
  field: { borderWidth: 0 },
  rule: { backgroundColor: color.border.default.subtle, height: StyleSheet.hairlineWidth },
  wrongRule: { backgroundColor: color.foreground.system.error },
  error: { paddingHorizontal: spacing.md },
});
