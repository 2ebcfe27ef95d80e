import { getCountryCallingCode } from 'libphonenumber-js/max';
import { StyleSheet, View } from 'react-native';

import { ChevronDownIcon } from '@/components/icons/drawings/Chevron';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { emojiForCountryCode } from '@/content/phoneNumbers/emojiForCountryCode';
import { getPhoneRegion } from '@/content/phoneNumbers/getPhoneRegion';
import { useLocale } from '@/content/useLocale';
import { Picker } from '@/platform/picker/Picker';

import { usePickerTexts } from '../usePickerTexts';
import { useLocalizedPhoneCountries } from './useLocalizedCountries';

interface CountryButtonProps {
  selectedCountryCode: string;
  disabled: boolean;
  onPick: (key: string) => void;
}

/** The flag of the number's country. A press opens the list of countries. */
export function CountryButton({ selectedCountryCode, disabled, onPick }: CountryButtonProps) {
  const { t } = useLocale();
  const texts = usePickerTexts();
  const countries = useLocalizedPhoneCountries();
  const items = countries.map(({ abbrev, localizedName, countryCode }) => ({
    label: `${localizedName} (${countryCode})`,
    value: abbrev,
  }));
  const region = getPhoneRegion(selectedCountryCode);
  // A typed number may be one of Puerto Rico. A list without the current choice would stand on its first country.
  if (region && !items.some(({ value }) => value === selectedCountryCode))
    items.unshift({ label: `${selectedCountryCode} (+${getCountryCallingCode(region)})`, value: selectedCountryCode });

  return (
    <View style={styles.button}>
      <ZANDText accessibilityElementsHidden aria-hidden style={styles.flag}>
        {emojiForCountryCode(region ? selectedCountryCode : 'US')}
      </ZANDText>
      <ChevronDownIcon height={12} stroke={theme.color.foreground.brand.primary} strokeWidth={2} width={12} />
      <Picker
        accessibilityLabel={t('enrollment.form.countryPlaceholder')}
        enabled={!disabled}
        items={items}
        onPick={onPick}
        texts={texts}
        value={selectedCountryCode}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: theme.spacing.xs,
    justifyContent: 'center',
    // The list lies over the button: a press beside the small flag opens it too.
    margin: -theme.spacing.md,
    padding: theme.spacing.md,
  },
  flag: {
    ...theme.typography.fonts.regular.normal,
    fontSize: theme.typography.fontSizes.xl,
    textAlign: 'center',
  },
});
