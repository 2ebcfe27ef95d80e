import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import { FormSection } from '../../shared/FormSection';

export function EmailSection() {
  const { t } = useLocale();
  const title = t('profile.emailAddress');
  return (
    <FormSection title={title}>
      <FieldBlock>
        <ZANDForm.Input
          accessibilityLabel={title}
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          hasOutline={false}
          keyboardType="email-address"
          name="email"
          placeholder={title}
          variant="form"
        />
      </FieldBlock>
    </FormSection>
  );
}
