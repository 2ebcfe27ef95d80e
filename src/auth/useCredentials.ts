import { useState } from 'react';

import { waitAtMost } from '@/services/waitAtMost';

import { mockSignIn } from './session/mockSignIn';
import { logout } from './session/session';
import { setSessionFromExternalTokens } from './session/setSessionFromExternalTokens';
import { SIGN_IN_LIMIT_MS, signIn as startSignIn } from './session/signIn';
import { useAuthState } from './useAuthState';

/** The session, and how it begins and ends. `useSessionRenewal` keeps it alive. */
export function useCredentials() {
  const { user, ...session } = useAuthState();
  const [isSigningIn, setIsSigningIn] = useState(false);

  /** Opens the identity provider's page. Call it straight from a press, or browsers refuse the window. */
  const signIn = async () => {
    setIsSigningIn(true);
    const completion = startSignIn(); // never fails
    await waitAtMost(SIGN_IN_LIMIT_MS, completion);
    setIsSigningIn(false);
    return completion;
  };

  return {
    ...session,
    user: user ?? undefined,
    /** The page of the sign-in is open. It no longer counts after a while: the guest may have lost it. */
    isSigningIn,
    signIn,
    mockSignIn,
    setSessionFromExternalTokens,
    logout,
  };
}
