import { useEffect, useState } from 'react';

import { useSafeIsFocused } from '@/app/navigation/useSafeIsFocused';
import { subscribeToAppState } from '@/platform/appState/appState';
import { useAppSelector } from '@/store/hooks';
import { selectAccessToken, selectIdToken, selectRefreshToken, selectUser } from '@/store/slices/authSlice';

import { mockSignIn, signInForTest } from './session/mockSignIn';
import { isRefreshDue, refreshCredentials } from './session/renewSession';
import { logout } from './session/session';
import { setSessionFromExternalTokens } from './session/setSessionFromExternalTokens';
import { signIn as startSignIn } from './session/signIn';

/**
 * The session, and how it begins and ends. Every screen that uses this also keeps the session alive: the tokens are
 * looked at whenever they change, and whenever the guest comes to the screen or back to the app.
 */
export function useCredentials() {
  const accessToken = useAppSelector(selectAccessToken);
  const refreshToken = useAppSelector(selectRefreshToken);
  const idToken = useAppSelector(selectIdToken);
  const user = useAppSelector(selectUser) ?? undefined;
  const isFocused = useSafeIsFocused();
  const [isSigningIn, setIsSigningIn] = useState(false);

  useEffect(() => {
    if (!isFocused || !refreshToken) return;
    const renewIfDue = () => {
      if (isRefreshDue(accessToken)) void refreshCredentials();
    };
    renewIfDue();
    return subscribeToAppState((state) => state === 'active' && renewIfDue());
  }, [accessToken, refreshToken, isFocused]);

  useEffect(() => {
    if (!user) void signInForTest();
  }, [user]);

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
    isAuthenticated: Boolean(user && accessToken && refreshToken && idToken),
    isSigningIn,
    signIn,
    mockSignIn,
    setSessionFromExternalTokens,
    logout,
  };
}
