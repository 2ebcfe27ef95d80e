import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';
import { autoFill } from '@/platform/autoFill/autoFill';

import { getFieldProps } from '../../shared/getFieldProps';
import { EnrollmentIds } from '../EnrollmentIds';

export function CitySection({ editable = true }: { editable?: boolean }) {
  const { t } = useLocale();
  return (
    <ZANDForm.Input
      {...getFieldProps('city', t('enrollment.form.cityPlaceholder'))}
      {...autoFill.city}
      accessibilityRequired
      autoCorrect={false}
      editable={editable}
      spellCheck={false}
      testID={EnrollmentIds.cityInput}
      variant="form"
    />
  );
}
