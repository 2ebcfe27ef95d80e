import { useState } from 'react';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useCredentials } from '@/auth/useCredentials';
import { useLocale } from '@/content/useLocale';

import { DeleteAccountConfirmation } from './DeleteAccountConfirmation';
import { DeleteAccountUnauthenticated } from './DeleteAccountUnauthenticated';
import { DeleteAccountAuthenticated } from './request/DeleteAccountAuthenticated';

/** A member asks for the account to be deleted: member services do that, not the app. */
export function DeleteAccountScreen() {
  const { t } = useLocale();
  const { isAuthenticated, isSigningIn, signIn } = useCredentials();
  const { openLink } = useOpenExternalLink();
  const [isSent, setIsSent] = useState(false);
  const openMemberServices = () =>
    void openLink(
      t('account.deleteAccountScreen.memberServicesUrl'),
      isAuthenticated ? { partnerId: 'SALESFORCE_HELP' } : undefined,
    );

  if (isSent) return <DeleteAccountConfirmation />;
  if (isAuthenticated) {
    return (
      <DeleteAccountAuthenticated onMemberServicesPress={openMemberServices} onSubmitSuccess={() => setIsSent(true)} />
    );
  }
  return (
    <DeleteAccountUnauthenticated
      isSigningIn={isSigningIn}
      onMemberServicesPress={openMemberServices}
      onSignInPress={() => void signIn()}
    />
  );
}
