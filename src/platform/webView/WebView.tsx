import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { findCredential } from './findCredential';
import { getSafeOrigins, isSafeAddress } from './safeAddresses';
import type { WebViewProps } from './types';

const blank = { html: '' };

/** The phone's web view, with the settings that every page of the app needs. */
export function WebView({
  ref,
  source,
  basicAuthCredentials = [],
  originWhitelist = ['*'],
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  onContentProcessDidTerminate,
  isUnseen: _isUnseen,
  ...props
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    postMessage: (message) => view.current?.postMessage(message),
  }));

  // The phone answers whichever host asks with the one credential it holds, so it only ever holds that of the page's.
  const opened = 'uri' in source ? source.uri : '';
  const [{ start, address }, setPlace] = useState({ start: opened, address: opened });
  if (start !== opened) setPlace({ start: opened, address: opened });
  const setAddress = (url: string) => setPlace({ start: opened, address: url });
  const credential = findCredential(basicAuthCredentials, address);

  return (
    <PhoneWebView
      {...props}
      applicationNameForUserAgent="ZandoroApp"
      basicAuthCredential={credential && { username: credential.username, password: credential.password }}
      domStorageEnabled
      javaScriptEnabled
      nestedScrollEnabled
      onContentProcessDidTerminate={onContentProcessDidTerminate}
      onNavigationStateChange={(page) => {
        setAddress(page.url);
        onNavigationStateChange?.(page);
      }}
      onRenderProcessGone={onContentProcessDidTerminate}
      onShouldStartLoadWithRequest={(request) => {
        const isAllowed = onShouldStartLoadWithRequest?.(request) ?? true;
        if (isAllowed && request.isTopFrame) setAddress(request.url);
        return isAllowed;
      }}
      originWhitelist={originWhitelist.flatMap((pattern) => (pattern === '*' ? getSafeOrigins() : pattern))}
      ref={view}
      source={'html' in source || isSafeAddress(source.uri) ? source : blank}
      webviewDebuggingEnabled={false}
    />
  );
}
