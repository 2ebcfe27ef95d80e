import { useAnalytics } from '@/analytics/useAnalytics';
import { useCredentials } from '@/auth/useCredentials';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { ACCOUNT_HOME_BASE_URL, createAccountHomeSignOutClickDataEvent } from './accountEvents';

export function SignOutButton() {
  const { t } = useLocale();
  const { logout } = useCredentials();
  const { dispatchEvent } = useAnalytics();
  const signOut = () => {
    dispatchEvent(createAccountHomeSignOutClickDataEvent(ACCOUNT_HOME_BASE_URL));
    void logout();
  };
  return (
    <ZANDButton
      label={t('common.signOutButton')}
      onPress={signOut}
      testID="account-sign-out-button"
      variant="secondary"
    />
  );
}
