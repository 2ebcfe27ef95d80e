import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { useLocale } from '@/content/useLocale';

import { AccountSections } from './AccountSections';
import { AccountInfo } from './menus/AccountInfo';
import { ExploreMore } from './menus/ExploreMore';
import { HelpSupport } from './menus/HelpSupport';
import { SignOutButton } from './SignOutButton';

/** For members whose profile doesn't come: no figures are better than wrong ones, and everything else still works. */
export function MemberTrouble({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  return (
    <AccountSections style={{ marginTop: top }}>
      <View style={styles.trouble}>
        <LoadTrouble onRetry={onRetry} title={t('account.membership.title')} />
      </View>
      <AccountInfo />
      <ExploreMore />
      <HelpSupport />
      <SignOutButton />
    </AccountSections>
  );
}

const styles = StyleSheet.create({ trouble: { minHeight: 300 } });
