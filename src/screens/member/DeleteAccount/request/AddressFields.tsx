import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { useLocalizedCountries } from '@/components/forms/phone/useLocalizedCountries';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { allowNone } from '../../shared/allowNone';
import { FormSection } from '../../shared/FormSection';
import { getStateOptions } from '../../shared/getStateOptions';
import { getFieldProps } from '../../shared/getFieldProps';
import type { RequestForm } from './requestForm';

const TEXTS = 'account.deleteAccountScreen';

/** The country is part of the membership: member services change it. */
export function AddressFields() {
  const { t } = useLocale();
  const { control } = useFormContext<RequestForm>();
  const country = useWatch({ control, name: 'country' });
  const stored = useFormState({ control }).defaultValues;
  const countries = useLocalizedCountries();
  return (
    <FormSection title={t(`${TEXTS}.address.title`)}>
      <FieldBlock>
        <ZANDForm.Dropdown
          {...getFieldProps('addressType', t(`${TEXTS}.address.addressType`))}
          options={[
            { label: t(`${TEXTS}.addressTypes.home`), value: 'Home' },
            { label: t(`${TEXTS}.addressTypes.work`), value: 'Business' },
          ]}
        />
        <ZANDForm.Input {...getFieldProps('addressLine1', t(`${TEXTS}.address.address`))} variant="form" />
        <ZANDForm.Input
          {...getFieldProps('addressLine2', t(`${TEXTS}.address.address2Label`))}
          placeholder={t(`${TEXTS}.address.address2Placeholder`)}
          variant="form"
        />
        <ZANDForm.Input {...getFieldProps('city', t(`${TEXTS}.address.city`))} variant="form" />
        <ZANDForm.Dropdown
          {...getFieldProps('state', t(`${TEXTS}.address.state`))}
          floatingLabel
          key={country} // The states of another country come together with the profile's own: none of them is a lost choice.
          options={allowNone(getStateOptions(country, t), stored?.state)}
        />
        <ZANDForm.Input {...getFieldProps('zipCode', t(`${TEXTS}.address.zipCode`))} variant="form" />
      </FieldBlock>
      <ZANDTextInput
        containerStyle={styles.country}
        label={t(`${TEXTS}.address.country`)}
        numberOfLines={2}
        readOnly
        uiState="Locked"
        value={countries.find(({ abbrev }) => abbrev === country)?.localizedName ?? country}
      />
    </FormSection>
  );
}

// Like the other locked fields, which have one line.
const styles = StyleSheet.create({ country: { backgroundColor: theme.color.background.default.subtle } });
