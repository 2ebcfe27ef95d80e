import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import { getFieldProps } from '../../shared/getFieldProps';

export function EmailSection({ editable = true }: { editable?: boolean }) {
  const { t } = useLocale();
  return (
    <ZANDForm.Input
      {...getFieldProps('email', t('enrollment.form.emailPlaceholder'))}
      accessibilityRequired
      autoCapitalize="none"
      autoComplete="email"
      autoCorrect={false}
      editable={editable}
      keyboardType="email-address"
      spellCheck={false}
      variant="form"
    />
  );
}
