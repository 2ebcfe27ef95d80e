import { useFormContext, useWatch } from 'react-hook-form';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';
import { autoFill } from '@/platform/autoFill/autoFill';

import { FormSection } from '../../shared/FormSection';
import { getFieldProps } from '../../shared/getFieldProps';
import type { ProfileFormValues } from '../form/profileForm';

/** The flag is the form's own: a renewed profile changes it together with the number. */
export function PhoneSection() {
  const { t } = useLocale();
  const { control, setValue } = useFormContext<ProfileFormValues>();
  const phoneCountryCode = useWatch({ control, name: 'phoneCountryCode' });
  return (
    <FormSection note={t('profile.phoneWarning')} title={t('profile.phoneNumber')}>
      <FieldBlock>
        <ZANDForm.PhoneNumberInput
          {...getFieldProps('phoneNumber', t('profile.phoneNumber'))}
          {...autoFill.phone}
          onCountryCodeChange={(code) => setValue('phoneCountryCode', code, { shouldDirty: true })}
          returnKeyType="done"
          selectedCountryCode={phoneCountryCode}
          variant="form"
        />
        <ZANDForm.Dropdown
          {...getFieldProps('phoneType', t('profile.phoneType'))}
          options={[
            { label: t('profile.phoneTypes.mobile'), value: 'Mobile' },
            { label: t('profile.phoneTypes.home'), value: 'Home' },
            { label: t('profile.phoneTypes.work'), value: 'Work' },
          ]}
        />
      </FieldBlock>
    </FormSection>
  );
}
