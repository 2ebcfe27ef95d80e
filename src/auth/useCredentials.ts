import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectAccessToken, selectIdToken, selectRefreshToken, selectUser } from '@/store/slices/authSlice';

import { mockSignIn } from './session/mockSignIn';
import { logout } from './session/session';
import { setSessionFromExternalTokens } from './session/setSessionFromExternalTokens';
import { signIn as startSignIn } from './session/signIn';
import { hasCredentials } from './useAuthState';

/** The session, and how it begins and ends. `useSessionRenewal` keeps it alive. */
export function useCredentials() {
  const accessToken = useAppSelector(selectAccessToken);
  const refreshToken = useAppSelector(selectRefreshToken);
  const idToken = useAppSelector(selectIdToken);
  const user = useAppSelector(selectUser) ?? undefined;
  const [isSigningIn, setIsSigningIn] = useState(false);

  /** Opens the identity provider's page. Call it straight from a press, or browsers refuse the window. */
  const signIn = async () => {
    setIsSigningIn(true);
    const tokens = await startSignIn(); // never fails
    setIsSigningIn(false);
    return tokens;
  };

  return {
    user,
    accessToken,
    refreshToken,
    idToken,
    /** All three tokens and a user are there, expired or not; `useAuthState` tells whether they still serve. */
    isAuthenticated: useAppSelector(({ auth }) => hasCredentials(auth)),
    isSigningIn,
    signIn,
    mockSignIn,
    setSessionFromExternalTokens,
    logout,
  };
}
