import { useLocalizedCountries } from '@/components/forms/phone/useLocalizedCountries';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { EnrollmentIds } from '../EnrollmentIds';

/** Decides what else is asked, and which consents. */
export function CountrySection({ editable = true }: { editable?: boolean }) {
  const { t } = useLocale();
  const countries = useLocalizedCountries();
  return (
    <ZANDForm.Dropdown
      accessibilityRequired
      chevronColor={theme.color.foreground.brand.primary}
      hasOutline={false}
      name="country"
      options={countries.map(({ abbrev, country, localizedName }) => ({
        alias: country,
        label: localizedName,
        value: abbrev,
      }))}
      placeholder={t('enrollment.form.countryPlaceholder')}
      readOnly={!editable}
      searchable
      selectedValueTestID={EnrollmentIds.countrySelectedValue}
      testID={EnrollmentIds.countryDropdown}
    />
  );
}
