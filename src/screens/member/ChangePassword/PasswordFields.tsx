import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import { getFieldProps } from '../shared/getFieldProps';
import type { ChangePasswordFormValues } from './changePasswordForm';
import { ChangePasswordIds } from './ChangePasswordIds';

const TEXTS = 'changePassword';

/** The password as it is, and the new one twice. */
export function PasswordFields() {
  const { t } = useLocale();
  const getProps = (name: keyof ChangePasswordFormValues) =>
    ({ ...getFieldProps(name, t(`${TEXTS}.${name}`)), variant: 'form' }) as const;
  const newPassword = {
    autoComplete: 'new-password',
    showPasswordLabel: t(`${TEXTS}.accessibility.showPassword`),
    hidePasswordLabel: t(`${TEXTS}.accessibility.hidePassword`),
  } as const;
  return (
    <FieldBlock>
      <ZANDForm.Input
        {...getProps('currentPassword')}
        autoCapitalize="none"
        autoComplete="current-password"
        autoCorrect={false}
        secureTextEntry
        testID={ChangePasswordIds.currentInput}
      />
      <ZANDForm.Password
        {...getProps('newPassword')}
        {...newPassword}
        rules={{ deps: 'confirmNewPassword' satisfies keyof ChangePasswordFormValues }} // whether both are the same depends on both
        testID={ChangePasswordIds.newInput}
      />
      <ZANDForm.Password
        {...getProps('confirmNewPassword')}
        {...newPassword}
        // In some languages it has the name of the field above.
        accessibilityHint={t(`${TEXTS}.errors.confirmRequired`)}
        testID={ChangePasswordIds.confirmInput}
      />
    </FieldBlock>
  );
}
