import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useAemLanguageOptions } from '@/content/languageOptions';
import { findText, useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { chooseLanguage, selectLanguage } from '@/store/slices/appSlice';

import { dispatchLanguageSettingsSaveEvent } from '../shared/language/languageLabel';
import { LanguagePreferenceDropdown } from '../shared/language/LanguagePreferenceDropdown';
import { LanguageSettingsIds } from './LanguageSettingsIds';

/** The language of the app on this device. Everything that is shown follows it as soon as it is saved. */
export function LanguageSettingsScreen() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  const { options } = useAemLanguageOptions();
  const language = useAppSelector(selectLanguage);
  const [selected, setSelected] = useState(language);
  const instructions = findText(t, 'account.languageSettings.instructions')?.trim();

  const save = () => {
    if (selected !== language) dispatchLanguageSettingsSaveEvent(selected, options, dispatchEvent);
    dispatch(chooseLanguage(selected)); // also the same one: from now on a profile doesn't replace it
  };
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {instructions ? (
          <ZANDText style={styles.instructions} testID={LanguageSettingsIds.instructions}>
            {instructions}
          </ZANDText>
        ) : null}
        <ZANDText accessibilityRole="header" style={styles.heading}>
          {t('account.languageSettings.preferredLanguage')}
        </ZANDText>
        <LanguagePreferenceDropdown
          onLanguageChange={setSelected}
          selectedLanguage={selected}
          testID={LanguageSettingsIds.preferenceDropdown}
        />
      </ScrollView>
      <FormFooter label={t('account.languageSettings.save')} onPress={save} testID={LanguageSettingsIds.saveButton} />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, gap: spacing.md, padding: spacing.base },
  instructions: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    marginBottom: spacing.sm,
  },
  heading: {
    ...typography.text.labelSmall,
    color: color.foreground.default.secondary,
  },
});
