import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { subscribeToAppState } from '@/platform/appState/appState';
import { useAppSelector } from '@/store/hooks';
import { selectAccessToken, selectRefreshToken } from '@/store/slices/authSlice';

import { signInForTest } from './mockSignIn';
import { isRefreshDue, refreshCredentials } from './renewSession';

/**
 * Keeps the session alive wherever the guest is: the tokens are looked at whenever they change, and whenever the guest
 * comes to another screen or back to the app. Mounted once, by the root stack.
 */
export function useSessionRenewal(): void {
  const accessToken = useAppSelector(selectAccessToken);
  const refreshToken = useAppSelector(selectRefreshToken);

  useEffect(() => {
    void signInForTest();
  }, []);

  useEffect(() => {
    if (!refreshToken) return undefined;
    const renewIfDue = () => {
      if (isRefreshDue(accessToken)) void refreshCredentials();
    };
    renewIfDue();
    const subscriptions = [
      subscribeToAppState((state) => state === 'active' && renewIfDue()),
      rootNavigationRef.addListener('state', renewIfDue),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [accessToken, refreshToken]);
}
