import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { AccountPending } from '../shared/AccountPending';
import { useAccountMember } from '../shared/useAccountMember';
import { ProfileEditor } from './ProfileEditor';

/** What the company knows of a member, for the member to correct. Nothing can be edited before it has come. */
export function ProfileScreen() {
  const { t } = useLocale();
  const { member, hasFailed, retry } = useAccountMember();
  return (
    <View style={styles.screen}>
      {member ? (
        <ProfileEditor
          key={member.accountNumber} // the next member begins anew
          member={member}
        />
      ) : (
        <AccountPending hasFailed={hasFailed} onRetry={retry} title={t('profile.title')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
