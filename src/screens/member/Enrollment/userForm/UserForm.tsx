import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { theme } from '@/components/theme/theme';

import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { isPostalZipCodeCountry } from '../form/postalCountries';
import { PasswordSection } from '../password/PasswordSection';
import { PhoneSection } from '../phone/PhoneSection';
import { CitySection } from './CitySection';
import { CountrySection } from './CountrySection';
import { EmailSection } from './EmailSection';
import { NameSection, type NameSectionProps } from './NameSection';
import { ZipCodeSection } from './ZipCodeSection';

interface UserFormProps extends NameSectionProps {
  handlePasswordFieldsBlur: (password: string, confirmPassword: string) => void;
}

/** Who joins: what every new member tells. */
export function UserForm({ handlePasswordFieldsBlur, editable = true, ...scrolling }: UserFormProps) {
  const { control } = useFormContext<EnrollmentFormValues>();
  const country = useWatch({ control, name: 'country' });
  return (
    <View style={styles.form}>
      <FieldBlock>
        <NameSection {...scrolling} editable={editable} />
        <CountrySection editable={editable} />
        {isPostalZipCodeCountry(country) ? <ZipCodeSection editable={editable} /> : <CitySection editable={editable} />}
        <PhoneSection editable={editable} />
        <EmailSection editable={editable} />
      </FieldBlock>
      <PasswordSection editable={editable} onPasswordsBlur={handlePasswordFieldsBlur} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: theme.spacing.base } });
