import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler } from 'react-native';

import { parseUrl } from '@/platform/links/parseUrl';
import type { WebViewHandle, WebViewPage } from '@/platform/webView/types';

/** Many pages add to their query or their hash while they load. */
const getPlace = (address: string): string => {
  const { host = '', pathname = '' } = parseUrl(address) ?? {};
  return host + pathname;
};

/**
 * Android's back key first leads back within a web page, but never before the one that was asked for: there may be a
 * partner's sign-in. The arrow and the close button leave at once.
 */
export function useBackWithinPage(isAskedFor = true) {
  const ref = useRef<WebViewHandle>(null);
  const start = useRef('');
  const canGoBack = useRef(false);

  useFocusEffect(
    useCallback(() => {
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        if (!ref.current || !canGoBack.current) return false; // a page that has failed is no longer there
        ref.current.goBack();
        return true;
      });
      return () => listener.remove();
    }, []),
  );

  const onNavigationStateChange = (page: WebViewPage) => {
    const place = getPlace(page.url);
    if (isAskedFor && !page.loading && !start.current) start.current = place;
    canGoBack.current = page.canGoBack && start.current !== '' && place !== start.current;
  };
  return { ref, onNavigationStateChange };
}
