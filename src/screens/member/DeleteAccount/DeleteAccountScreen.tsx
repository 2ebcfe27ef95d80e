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
  const { isAuthenticated, isSigningIn, signIn, user } = useCredentials();
  const { openLink } = useOpenExternalLink();
  const memberNumber = user?.membership_number;
  const [sender, setSender] = useState<string>();
  const openMemberServices = () =>
    void openLink(
      t('account.deleteAccountScreen.memberServicesUrl'),
      isAuthenticated ? { partnerId: 'SALESFORCE_HELP' } : undefined,
    );

  // Whoever has sent the request may have lost the session since. The next member finds a form of their own.
  if (sender && (!memberNumber || memberNumber === sender)) return <DeleteAccountConfirmation />;
  if (isAuthenticated) {
    return (
      <DeleteAccountAuthenticated
        key={memberNumber}
        onMemberServicesPress={openMemberServices}
        onSubmitSuccess={() => setSender(memberNumber)}
      />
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
