import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

import type { WebViewHandle } from '@/platform/webView/types';

import { type MfaWebViewParams, writeContext } from './pageMessages';

const FALLBACK_MS = 5000;

/**
 * Gives the page its context whenever it says that it is ready, and once unasked when it says nothing. That proves the
 * member's number, so nothing goes out unasked unless the company's own page is `isShown`.
 */
export function useMfaContext(webView: RefObject<WebViewHandle | null>, params: MfaWebViewParams, isShown: boolean) {
  const [hasAnswered, setHasAnswered] = useState(false);
  const hasSentUnasked = useRef(false);
  const send = () => webView.current?.postMessage(writeContext(params));

  const sendUnasked = useEffectEvent(() => {
    if (hasSentUnasked.current) return;
    hasSentUnasked.current = true;
    send();
  });
  useEffect(() => {
    if (!isShown || hasAnswered) return;
    const timer = setTimeout(() => sendUnasked(), FALLBACK_MS);
    return () => clearTimeout(timer);
  }, [hasAnswered, isShown]);

  return {
    handleReady: () => {
      setHasAnswered(true);
      send();
    },
    handleReceived: () => setHasAnswered(true),
  };
}
