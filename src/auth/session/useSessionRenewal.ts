import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { subscribeToAppState } from '@/platform/appState/appState';
import { useAppSelector } from '@/store/hooks';
import { selectAccessToken, selectRefreshToken } from '@/store/slices/authSlice';

import { signInForTest } from './mockSignIn';
import { getTimeToRefresh, refreshCredentials } from './renewSession';

const MINUTE_MS = 60_000;
/** Timers of more than 24 days fire at once. */
const DAY_MS = 24 * 60 * MINUTE_MS;

/**
 * Keeps the session alive wherever the guest is: the tokens are looked at whenever they change, whenever the guest comes to
 * another screen or back to the app, and when they are about to end. Mounted once, by the root stack.
 */
export function useSessionRenewal(): void {
  const accessToken = useAppSelector(selectAccessToken);
  const refreshToken = useAppSelector(selectRefreshToken);

  useEffect(() => {
    void signInForTest();
  }, []);

  useEffect(() => {
    if (!refreshToken) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const renewIfDue = () => {
      clearTimeout(timer);
      const wait = getTimeToRefresh(accessToken);
      if (wait <= 0) void refreshCredentials();
      timer = setTimeout(renewIfDue, wait <= 0 ? MINUTE_MS : Math.min(wait, DAY_MS));
    };
    renewIfDue();
    const subscriptions = [
      subscribeToAppState((state) => state === 'active' && renewIfDue()),
      rootNavigationRef.addListener('state', renewIfDue),
    ];
    return () => {
      clearTimeout(timer);
      subscriptions.forEach((unsubscribe) => unsubscribe());
    };
  }, [accessToken, refreshToken]);
}
