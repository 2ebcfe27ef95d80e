import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { useLocalizedCountries } from '@/components/forms/phone/useLocalizedCountries';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';
import { autoFill } from '@/platform/autoFill/autoFill';

import { allowNone } from '../../shared/allowNone';
import { FormSection } from '../../shared/FormSection';
import { getFieldProps } from '../../shared/getFieldProps';
import { getStateOptions } from '../../shared/getStateOptions';
import type { ProfileFormValues } from '../form/profileForm';
import { ProfileIds } from '../ProfileIds';

const text = { autoCorrect: false, variant: 'form' } as const;

/** The country is part of the membership: it is only shown. */
export function AddressSection() {
  const { t } = useLocale();
  const { control } = useFormContext<ProfileFormValues>();
  const country = useWatch({ control, name: 'country' });
  const stored = useFormState({ control }).defaultValues;
  const countries = useLocalizedCountries();
  const getProps = (name: keyof ProfileFormValues) => getFieldProps(name, t(`profile.address.${name}.placeholder`));
  return (
    <FormSection title={t('profile.address.title')}>
      <FieldBlock>
        <ZANDForm.Dropdown
          {...getProps('addressType')}
          options={[
            { label: t('profile.phoneTypes.home'), value: 'Home' },
            { label: t('profile.phoneTypes.work'), value: 'Business' },
          ]}
        />
        <ZANDForm.Input {...getProps('addressLine1')} {...text} {...autoFill.street} />
        <ZANDForm.Input {...getProps('addressLine2')} {...text} {...autoFill.streetDetails} />
        <ZANDForm.Input {...getProps('city')} {...text} {...autoFill.city} />
        <ZANDTextInput
          containerStyle={styles.country}
          label={t('profile.address.country.placeholder')}
          numberOfLines={2}
          readOnly
          testID={ProfileIds.addressCountryLabel}
          uiState="Locked"
          value={countries.find(({ abbrev }) => abbrev === country)?.localizedName ?? country}
        />
        <ZANDForm.Dropdown
          {...getProps('state')}
          floatingLabel
          key={country} // The states of another country come together with the profile's own: none of them is a lost choice.
          options={allowNone(getStateOptions(country, t), stored?.state)}
        />
        <ZANDForm.Input {...getProps('zipCode')} {...text} autoCapitalize="characters" autoComplete="postal-code" />
      </FieldBlock>
    </FormSection>
  );
}

// The lock alone tells it from its neighbours.
const styles = StyleSheet.create({ country: { borderWidth: 0 } });
