import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';

import { handleDeepLinkUrl } from '../handling/handleDeepLinkUrl';
import { subscribeToPushDeepLinks } from './pushDeepLinkBridge';
import { useDeepLinkListener } from './useDeepLinkListener';

const handle = (url: string) => void handleDeepLinkUrl(url);

function hasLeftSplash(): boolean {
  const state = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;
  const focused = state?.routes[state.index];
  return focused !== undefined && focused.name !== Screens.Splash;
}

/** The links of pressed notifications wait until the splash is over. */
function subscribeAfterSplash(): () => void {
  let unsubscribe: (() => void) | undefined;
  const subscribe = () => {
    if (!unsubscribe && hasLeftSplash()) unsubscribe = subscribeToPushDeepLinks(handle);
  };
  const endings = [
    rootNavigationRef.addListener('ready', subscribe),
    rootNavigationRef.addListener('state', subscribe),
  ];
  subscribe();
  return () => {
    endings.forEach((end) => end());
    unsubscribe?.();
  };
}

/** Leads links from the system and from notifications to the one function that opens them. */
export function useDeepLinkAuthFlow(): void {
  useDeepLinkListener({ onDeepLink: handle });
  useEffect(subscribeAfterSplash, []);
}
