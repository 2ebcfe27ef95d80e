import { StyleSheet, View } from 'react-native';

import { useCredentials } from '@/auth/useCredentials';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

/** Shows who is signed in and lets the guest change that. */
export function AccountSummaryScreen() {
  const { t } = useLocale();
  const { isSigningIn, logout, signIn, user } = useCredentials();
  return (
    <View style={styles.screen}>
      <ZANDText accessibilityRole="header" style={styles.who}>
        {user ? `${t('common.loggedInAs')} ${user.membership_number ?? ''}` : t('common.notSignedIn')}
      </ZANDText>
      <ZANDButton
        disabled={isSigningIn}
        label={t(user ? 'common.signOutButton' : 'common.signIn')}
        onPress={user ? logout : signIn}
        style={formColumn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    backgroundColor: theme.color.background.default.lightest,
    flex: 1,
    gap: theme.spacing.lg,
    justifyContent: 'center',
    padding: theme.spacing.lg,
  },
  who: {
    ...theme.typography.fonts.light.normal,
    color: theme.color.foreground.brand.primary,
    fontSize: theme.typography.fontSizes['2xxl'],
    textAlign: 'center',
  },
});
