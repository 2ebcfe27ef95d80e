import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCredentials } from '@/auth/useCredentials';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { useScrollAwareStatusBarStyle } from '@/components/FocusAwareStatusBar/useScrollAwareStatusBarStyle';
import { theme } from '@/components/theme/theme';
import { useGetAccountScreenContent } from '@/content/useGetAccountScreenContent';

import { AccountLoadingSkeleton } from './AccountLoadingSkeleton';
import { GuestSummary } from './guest/GuestSummary';
import { MemberSummary } from './MemberSummary';
import { MemberTrouble } from './MemberTrouble';
import { useAccountMember } from '../shared/useAccountMember';
import { useContentByRegion } from './useContentByRegion';

/** The Account tab: what members have and may change, or an invitation for guests. */
export function AccountSummaryScreen() {
  const { isAuthenticated, user } = useCredentials();
  const { member, hasFailed, retry } = useAccountMember();
  const content = useContentByRegion(useGetAccountScreenContent().items);
  const { onHeroLayout, onScroll, statusBarStyle } = useScrollAwareStatusBarStyle(useSafeAreaInsets().top);

  const hasTrouble = isAuthenticated && hasFailed;
  if (isAuthenticated && !hasFailed && (!member || content.isLoading)) return <AccountLoadingSkeleton />;
  return (
    <>
      <FocusAwareStatusBar style={hasTrouble ? 'dark' : statusBarStyle} />
      <ScrollView
        bounces={false}
        key={user?.membership_number} // who signs in or out begins at the top
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        overScrollMode="never"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        testID="account-summary-scroll-view"
      >
        {hasTrouble && <MemberTrouble onRetry={retry} />}
        {isAuthenticated && member && (
          <MemberSummary content={content.items} member={member} onHeroLayout={onHeroLayout} />
        )}
        {!isAuthenticated && <GuestSummary content={content.items} onHeroLayout={onHeroLayout} />}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
