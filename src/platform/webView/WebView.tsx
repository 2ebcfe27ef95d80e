import { useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { WebView as PhoneWebView } from 'react-native-webview';

import { PhonePage } from './PhonePage';
import type { WebViewProps } from './types';

const RELOAD_LIMIT = 3;

/**
 * The phone's web view. When memory is short the phone ends a page's process, most of all while the guest is in another app,
 * and leaves the view white: then the page loads again.
 */
export function WebView({ ref, onContentProcessDidTerminate, ...props }: WebViewProps) {
  const { source, onError } = props;
  const view = useRef<PhoneWebView>(null);
  const [viewCount, setViewCount] = useState(1);
  const hasEnded = useRef(false);
  const endCount = useRef(0);

  const reload = () => {
    // Android can't use a view again whose process has gone, and iPhones load no page again that the app wrote. A view that
    // rests under other screens hears nothing. A new view begins with the source, wherever the guest was.
    const isLost = Platform.OS === 'android' && hasEnded.current;
    hasEnded.current = false;
    if (isLost || 'html' in source || !view.current) setViewCount((count) => count + 1);
    else view.current.reload();
  };

  const reloadEnded = () => {
    endCount.current += 1;
    if (endCount.current <= RELOAD_LIMIT) return reload();
    const url = 'uri' in source ? source.uri : '';
    return onError?.({ nativeEvent: { url, description: 'The process of the page ended again and again' } });
  };

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload,
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    postMessage: (message) => view.current?.postMessage(message),
  }));

  return (
    <PhonePage
      {...props}
      key={viewCount}
      onContentProcessDidTerminate={() => {
        hasEnded.current = true;
        (onContentProcessDidTerminate ?? reloadEnded)();
      }}
      ref={view}
      startInLoadingState={viewCount > 1 && 'uri' in source}
    />
  );
}
