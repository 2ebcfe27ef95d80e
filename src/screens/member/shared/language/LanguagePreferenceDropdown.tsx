import { ZANDDropdown, type ZANDDropdownProps } from '@/components/forms/dropdown/ZANDDropdown';
import { theme } from '@/components/theme/theme';
import { BOOTSTRAP_LANGUAGE_OPTIONS, useAemLanguageOptions } from '@/content/languageOptions';
import { useLocale } from '@/content/useLocale';

type LanguagePreferenceDropdownProps = Pick<ZANDDropdownProps, 'label' | 'selectedValueTestID' | 'testID'> & {
  selectedLanguage: string;
  /** Only tells: whether the app follows the choice is the screen's business. */
  onLanguageChange: (language: string) => void;
};

/** The languages that editors write in; English alone until their list has come. */
export function LanguagePreferenceDropdown({
  selectedLanguage,
  onLanguageChange,
  ...props
}: LanguagePreferenceDropdownProps) {
  const { t } = useLocale();
  const { options } = useAemLanguageOptions();
  return (
    <ZANDDropdown
      {...props}
      chevronColor={theme.color.foreground.brand.primary}
      hasOutline={false}
      hideNativePickerDisplay
      onValueChange={(language) => {
        if (language && language !== selectedLanguage) onLanguageChange(language);
      }}
      options={options.length > 0 ? options : BOOTSTRAP_LANGUAGE_OPTIONS}
      placeholder={props.label ?? t('preferences.languagePreference.language')}
      value={selectedLanguage}
    />
  );
}
