/*
 * Loads what is kept of the member and draws one section for each kind of preference, with the
 * privacy notice at the end. Until everything has come, or if loading fails, a pending view with a
 * retry stands in its place. Room types get the separately loaded preferences, the other sections
 * the member profile. The account number is the key of the scroll view, so a change of member
 * remounts the sections and drops whatever was typed in them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { usePrivacyNoticeUrl } from '@/content/legal/useLegalUrls';
import { useLocale } from '@/content/useLocale';

import { AccountPending } from '../shared/AccountPending';
import { PrivacyNotice } from '../shared/PrivacyNotice';
import { BusinessTravel } from './businessTravel/BusinessTravel';
import { EarningPreferences } from './earning/EarningPreferences';
import { LanguagePreferences } from './language/LanguagePreferences';
import { MarketingPreferences } from './marketing/MarketingPreferences';
import { RoomTypePreferences } from './roomType/RoomTypePreferences';
import { SearchResultPreferences } from './searchResults/SearchResultPreferences';
import { usePreferencesScreen } from './usePreferencesScreen';

/** What the company keeps of a member's wishes. Nothing can be edited before it has come. */
export function PreferencesScreen() {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const { url } = usePrivacyNoticeUrl();
  // A failure without loaded data and a load still under way take the same branch below; hasFailed
  // tells the pending view which it is.
  const { loaded, hasFailed, retry } = usePreferencesScreen();
  if (!loaded) {
    return (
      <View style={styles.screen}>
        <AccountPending hasFailed={hasFailed} onRetry={retry} title={t('preferences.title')} />
      </View>
    );
  }
  // Both parts are present from here on, so the sections needn't deal with missing data.
  const { member, preferences } = loaded;
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      key={member.accountNumber} // the next member begins anew
      showsVerticalScrollIndicator={false}
      style={styles.screen}
    >
      <LanguagePreferences member={member} />
      <SearchResultPreferences member={member} />
      <RoomTypePreferences preferences={preferences} />
      <BusinessTravel member={member} />
      <MarketingPreferences member={member} />
      <EarningPreferences member={member} />
      <PrivacyNotice
        after={t('account.privacyNoticeAfter')}
        before={t('account.privacyNoticeBefore')}
        linkText={t('common.privacyNotice')}
        onPress={() => void openLink(url)}
      />
    </ScrollView>
  );
}

const { color, spacing } = theme;

/**
 * The shared column is spread first, so the gap and padding given here win over its own.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, gap: spacing.base, padding: spacing.base, paddingBottom: spacing['6xl'] },
});
