/*
 * Shows a heading and a language dropdown, and hands each pick to useLanguagePreference, which
 * saves it. The dropdown shows the pick itself while the save runs and the language of the store
 * otherwise, so after a failed save it falls back without any work here.
 */
import { StyleSheet, View } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { LanguagePreferenceDropdown } from '../../shared/language/LanguagePreferenceDropdown';
import { PreferencesIds } from '../PreferencesIds';
import { sectionTitle } from '../sectionTitle';
import { useLanguagePreference } from './useLanguagePreference';

/** The language of the app, and of what the company writes to the member. A choice is saved at once. */
export function LanguagePreferences({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  // changeLanguage catches a failed save and shows the alert itself, which is why the handler
  // below can drop its promise.
  const { shownLanguage, changeLanguage } = useLanguagePreference(member);
  return (
    <View style={styles.section} testID={PreferencesIds.languagePreferencesSection}>
      <ZANDText accessibilityRole="header" style={sectionTitle}>
        {t('preferences.languagePreference.language')}
      </ZANDText>
      <LanguagePreferenceDropdown
        onLanguageChange={(language) => void changeLanguage(language)}
        selectedLanguage={shownLanguage}
        selectedValueTestID={PreferencesIds.languagePreferenceSelectedValue}
        testID={PreferencesIds.languagePreferenceDropdown}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: theme.spacing.base, marginBottom: theme.spacing.sm } });
