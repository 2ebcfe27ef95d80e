import { useEffect, useEffectEvent } from 'react';

import { finishSignIn } from '@/auth/session/signIn';
import { waitForStore } from '@/auth/session/waitForStore';
import { hasCredentials } from '@/auth/useAuthState';
import { parseUrl } from '@/platform/links/parseUrl';
import { getInitialUrl, subscribeToUrls } from '@/platform/links/links';
import { getE2EDeepLink, getE2EMockEmail, isE2ETest } from '@/services/environments/launchFlags';

const TEST_SIGN_IN_LIMIT_MS = 10_000;

/** With this host the development build's launcher names the program to load. */
const LAUNCHER_HOST = 'expo-development-client';

/** Not the ways back from a sign-in, nor what is meant for a development build. */
export const isValidDeepLinkUrl = (url: string | null | undefined): url is string => {
  if (!url || url.startsWith('demo://')) return false;
  if (url.startsWith('zandoro://') && url.includes('/callback')) return false;
  return parseUrl(url)?.host !== LAUNCHER_HOST;
};

async function getStartLink(): Promise<string | null> {
  const link = (isE2ETest() ? getE2EDeepLink() : null) ?? (await getInitialUrl());
  // An automation run may name a member to start with. The link is then that member's.
  if (link && getE2EMockEmail()) await waitForStore(({ auth }) => hasCredentials(auth), TEST_SIGN_IN_LIMIT_MS);
  return link;
}

interface Listener {
  onDeepLink: (url: string) => void;
}

/** Hears of the link that has started the app, and of those that the system hands over while it runs. */
export function useDeepLinkListener({ onDeepLink }: Listener): void {
  const take = useEffectEvent((url: string | null, start: 'cold' | 'warm') => {
    if (!isValidDeepLinkUrl(url)) {
      if (url) void finishSignIn(url); // the phone may have ended the app behind the sign-in's page
      return;
    }
    try {
      onDeepLink(url);
    } catch (failure) {
      console.error(`[DeepLink] Error processing ${start} start URL:`, failure);
    }
  });
  useEffect(() => {
    getStartLink().then(
      (url) => take(url, 'cold'),
      (failure: unknown) => console.error('[DeepLink] Failed to get initial URL:', failure),
    );
    return subscribeToUrls((url) => take(url, 'warm'));
  }, []);
}
