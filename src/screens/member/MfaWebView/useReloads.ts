/*
 * Keeps the loading state of a web view and decides when it is reloaded. A timer runs while the
 * page is neither loaded nor failed; a crash takes the state back to not loaded, which arms that
 * timer again. Once failed, nothing reloads by itself until retry clears the counts.
 */
import { type RefObject, useEffect, useState } from 'react';

import type { WebViewHandle } from '@/platform/webView/types';

const RELOAD_AFTER_MS = 15_000;
const RELOAD_LIMIT = 3;
const CRASH_LIMIT = 3;

/**
 * Loads the page again when it doesn't come, and when the system has ended its process. Each a few times only: then it is
 * up to the guest.
 */
export function useReloads(webviewRef: RefObject<WebViewHandle | null>) {
  const [isWebViewLoaded, setIsWebViewLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [reloads, setReloads] = useState(0);
  const [crashes, setCrashes] = useState(0);

  useEffect(() => {
    if (isWebViewLoaded || hasFailed) return;
    // Each reload changes the count, which runs the effect again with a new timer. A page that
    // never comes is reloaded after 15, 30 and 45 seconds, and given up after 60.
    const timer = setTimeout(() => {
      if (reloads === RELOAD_LIMIT) {
        console.error('[MfaWebView] ❌ Page failed to load after auto-reload attempts:', reloads);
        setHasFailed(true);
        return;
      }
      setReloads(reloads + 1);
      webviewRef.current?.reload();
    }, RELOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasFailed, isWebViewLoaded, reloads, webviewRef]);

  const handleContentProcessDidTerminate = () => {
    setCrashes(crashes + 1);
    // The state still holds the old count here, hence the + 1: two crashes reload the page, the
    // third gives up. A load in between doesn't lower the count.
    if (crashes + 1 >= CRASH_LIMIT) {
      console.error('[MfaWebView] The verification page crashed repeatedly.');
      setHasFailed(true);
      return;
    }
    setIsWebViewLoaded(false);
    webviewRef.current?.reload();
  };

  const retry = () => {
    setReloads(0);
    setCrashes(0);
    setHasFailed(false);
    setIsWebViewLoaded(false);
    webviewRef.current?.reload();
  };
  return {
    isWebViewLoaded,
    noteLoad: () => setIsWebViewLoaded(true),
    handleContentProcessDidTerminate,
    hasFailed,
    fail: () => setHasFailed(true),
    retry,
  };
}
