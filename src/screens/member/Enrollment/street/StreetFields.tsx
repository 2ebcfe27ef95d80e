import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import type { DropdownOption } from '@/components/forms/dropdown/types';
import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { type Translate, useLocale } from '@/content/useLocale';
import { autoFill } from '@/platform/autoFill/autoFill';

import { getFieldProps } from '../../shared/getFieldProps';
import { getStateOptions } from '../../shared/getStateOptions';
import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { FormFieldError } from '../FormFieldError';

const ADDRESS_TYPES = [
  { value: 'home', labelKey: 'enrollment.addressType.home' },
  { value: 'business', labelKey: 'enrollment.addressType.business' },
  { value: 'other', labelKey: 'enrollment.addressType.other' },
] as const;

const text = { autoCorrect: false, spellCheck: false, variant: 'form' } as const;

/** Without a country the list says what to do first. */
const listStates = (country: string, t: Translate): DropdownOption[] =>
  country ? getStateOptions(country, t) : [{ label: t('enrollment.form.selectCountryFirst'), value: '' }];

export function StreetFields({ editable }: { editable: boolean }) {
  const { t } = useLocale();
  const { control } = useFormContext<EnrollmentFormValues>();
  const { errors } = useFormState({ control, name: 'stateProvince' });
  const country = useWatch({ control, name: 'country' });
  const getProps = (name: keyof EnrollmentFormValues) => getFieldProps(name, t(`enrollment.form.${name}Placeholder`));
  return (
    <FieldBlock>
      <ZANDForm.Dropdown
        {...getProps('addressType')}
        allowEmptySelection={false}
        chevronColor={color.foreground.brand.primary}
        floatingLabel
        options={ADDRESS_TYPES.map(({ value, labelKey }) => ({ label: t(labelKey), value }))}
        readOnly={!editable}
      />
      <ZANDForm.Input
        {...getProps('streetAddressLine1')}
        {...text}
        {...autoFill.street}
        accessibilityRequired
        editable={editable}
      />
      <ZANDForm.Input {...getProps('streetAddressLine2')} {...text} {...autoFill.streetDetails} editable={editable} />
      <ZANDForm.Input {...getProps('city')} {...text} {...autoFill.city} accessibilityRequired editable={editable} />
      <View>
        <ZANDForm.Dropdown
          {...getProps('stateProvince')}
          accessibilityRequired
          allowEmptySelection={false}
          chevronColor={color.foreground.brand.primary}
          floatingLabel
          options={listStates(country, t)}
          readOnly={!editable}
          suppressErrorMessage
        />
        <FormFieldError error={errors.stateProvince} style={styles.error} />
      </View>
    </FieldBlock>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  error: { paddingBottom: spacing.sm, paddingHorizontal: spacing.md, paddingTop: spacing.xs },
});
