import { useFormContext, useWatch } from 'react-hook-form';

import { getZipMask } from '@/components/forms/masks/getZipMask';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import { getFieldProps } from '../../shared/getFieldProps';
import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { resolveCountryAbbrev } from '../form/postalCountries';

/** Shaped as the country writes its postal codes. Letters may be among them. */
export function ZipCodeSection({ editable = true }: { editable?: boolean }) {
  const { t } = useLocale();
  const { control } = useFormContext<EnrollmentFormValues>();
  const country = useWatch({ control, name: 'country' });
  return (
    <ZANDForm.MaskedInput
      {...getFieldProps('zipCode', t('enrollment.form.zipPostalCodePlaceholder'))}
      accessibilityRequired
      autoCapitalize="characters"
      autoComplete="postal-code"
      autoCorrect={false}
      editable={editable}
      mask={getZipMask(resolveCountryAbbrev(country))}
      spellCheck={false}
      variant="form"
    />
  );
}
