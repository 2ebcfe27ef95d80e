import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { resetRootNavigator } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import { setSessionFromExternalTokens } from '@/auth/session/setSessionFromExternalTokens';
import type { AuthTokens } from '@/auth/types';
import { waitAtMost } from '@/services/waitAtMost';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { clearEnrollmentOrigin, selectEnrollmentOrigin } from '@/store/slices/deeplinkSlice';

/** The way back is closed meanwhile, so the member can't be made to wait for a network that is gone. */
const SESSION_LIMIT_MS = 10_000;

const account = { index: 0, routes: [{ name: Screens.Tabs, params: { screen: Screens.Account } }] };

/** Signs the new member in with the page's tokens, and leads back to where the enrollment began. */
export function useFinishVerification() {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const origin = useAppSelector(selectEnrollmentOrigin);
  const session = useRef<Promise<void>>(undefined);
  const hasBegun = useRef(false);
  const openLink = useRef<() => void>(undefined);
  const [isFinished, setIsFinished] = useState(false);

  const beginSession = (tokens: AuthTokens) => {
    if (origin?.autoSignInAfterEnrollment === false) return;
    session.current = setSessionFromExternalTokens(tokens).catch(() => {
      console.error('[MfaWebView] ❌ Failed to set session from WebView tokens');
    });
  };

  /** A link that comes from outside, even at the last moment, opens in place of where the enrollment began. */
  const finish = async (open?: () => void) => {
    if (open) openLink.current = open;
    if (hasBegun.current) return;
    hasBegun.current = true;
    if (session.current) await waitAtMost(SESSION_LIMIT_MS, session.current);
    void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    setIsFinished(true);
  };

  const leave = useEffectEvent(() => {
    if (openLink.current) openLink.current();
    else resetRootNavigator(origin?.navState ?? account);
    dispatch(clearEnrollmentOrigin());
  });
  useEffect(() => {
    if (!isFinished) return;
    const timer = setTimeout(() => leave(), 0); // once the screen lets itself be left
    return () => clearTimeout(timer);
  }, [isFinished]);

  return { beginSession, finish, isFinished };
}
