import { useFormContext, useWatch } from 'react-hook-form';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import { FormSection } from '../../shared/FormSection';
import { getFieldProps } from '../../shared/getFieldProps';
import type { RequestForm } from './requestForm';

const TEXTS = 'account.deleteAccountScreen';

export function PhoneFields() {
  const { t } = useLocale();
  const { control, setValue } = useFormContext<RequestForm>();
  const phoneCountryCode = useWatch({ control, name: 'phoneCountryCode' });
  return (
    <FormSection note={t(`${TEXTS}.phoneNumber.warning`)} title={t(`${TEXTS}.phoneNumber.title`)}>
      <FieldBlock>
        <ZANDForm.PhoneNumberInput
          {...getFieldProps('phoneNumber', t(`${TEXTS}.phoneNumber.label`))}
          onCountryCodeChange={(code) => setValue('phoneCountryCode', code)}
          returnKeyType="done"
          selectedCountryCode={phoneCountryCode || 'US'}
          variant="form"
        />
        <ZANDForm.Dropdown
          {...getFieldProps('phoneType', t(`${TEXTS}.phoneNumber.type`))}
          options={['mobile', 'home', 'work'].map((type) => ({
            label: t(`${TEXTS}.phoneTypes.${type}`),
            value: type.charAt(0).toUpperCase() + type.slice(1),
          }))}
        />
      </FieldBlock>
    </FormSection>
  );
}
