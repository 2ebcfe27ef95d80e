import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { openBrowserSheet } from '@/platform/browserSheet/browserSheet';
import { canOpenUrl, openUrl } from '@/platform/links/links';

import { findCredential } from './findCredential';
import { matchesOrigin } from './matchesOrigin';
import { isSafeAddress } from './safeAddresses';
import type { WebViewProps } from './types';

const blank = { html: '' };
/** The view itself would open what its list refuses, whichever frame asks. */
const everything = ['*'];

/** Such links ask nobody else: neither the list of origins nor the screen. */
function openOverApp(url: string): void {
  const isPage = url !== 'about:blank' && isSafeAddress(url);
  if (!isPage && !/^(tel|mailto):/i.test(url)) return;
  (isPage ? openBrowserSheet : openUrl)(url).catch(() => undefined);
}

async function openOutside(address: string): Promise<void> {
  if (await canOpenUrl(address)) await openUrl(address);
}

/** The phone's web view, with the settings that every page of the app needs. */
export function WebView({
  ref,
  source,
  basicAuthCredentials = [],
  originWhitelist = ['*'],
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  onContentProcessDidTerminate,
  onOpenWindow = openOverApp,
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
      onOpenWindow={({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl)}
      onRenderProcessGone={onContentProcessDidTerminate}
      onShouldStartLoadWithRequest={(request) => {
        if (!matchesOrigin(originWhitelist, request.url)) {
          // A frame, such as an advertisement's, would start calls and messages that nobody has asked for.
          if (request.isTopFrame) openOutside(request.url).catch(() => undefined);
          return false;
        }
        const isAllowed = onShouldStartLoadWithRequest?.(request) ?? true;
        if (isAllowed && request.isTopFrame) setAddress(request.url);
        return isAllowed;
      }}
      originWhitelist={everything}
      ref={view}
      source={'html' in source || isSafeAddress(source.uri) ? source : blank}
      webviewDebuggingEnabled={false}
    />
  );
}
