import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { WebView as PhoneWebView } from 'react-native-webview';

import { openBrowserSheet } from '@/platform/browserSheet/browserSheet';
import { openUrl } from '@/platform/links/links';

import { findCredential } from './findCredential';
import { matchesOrigin } from './matchesOrigin';
import { isSafeAddress } from './safeAddresses';
import type { WebViewProps } from './types';

const blank = { html: '' };
/** The view itself would open what its list refuses, whichever frame asks. */
const everything = ['*'];
/** The screen says what is wrong, in the guest's language. */
const showNothing = () => <></>;

/** Such links ask nobody else: neither the list of origins nor the screen. */
function openOverApp(url: string): void {
  const isPage = url !== 'about:blank' && isSafeAddress(url);
  if (!isPage && !/^(tel|mailto):/i.test(url)) return;
  (isPage ? openBrowserSheet : openUrl)(url).catch(() => undefined);
}

interface PhonePageProps extends Omit<WebViewProps, 'ref'> {
  ref: Ref<PhoneWebView>;
  /** Shows that the page is on its way. */
  startInLoadingState: boolean;
}

/** One view of the phone's, with the settings that every page of the app needs. */
export function PhonePage({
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
}: PhonePageProps) {
  // The phone answers whichever host asks with the one credential it holds, so it only ever holds that of the page's.
  const opened = 'uri' in source ? source.uri : '';
  const [{ start, address }, setPlace] = useState({ start: opened, address: opened });
  if (start !== opened) setPlace({ start: opened, address: opened });
  const setAddress = (url: string) => setPlace({ start: opened, address: url });
  const credential = findCredential(basicAuthCredentials, address);

  // Android tells of a page only once it has come. Until then the Back key would go by the page of an earlier view.
  const tellStart = useEffectEvent(() =>
    onNavigationStateChange?.({ url: opened, title: '', loading: true, canGoBack: false }),
  );
  useEffect(() => tellStart(), []);

  return (
    <PhoneWebView
      {...props}
      applicationNameForUserAgent="ZandoroApp"
      basicAuthCredential={credential && { username: credential.username, password: credential.password }}
      domStorageEnabled
      javaScriptEnabled
      // Keeps every touch from what the page lies in.
      nestedScrollEnabled={props.scrollEnabled !== false}
      onContentProcessDidTerminate={onContentProcessDidTerminate}
      onNavigationStateChange={(page) => {
        setAddress(page.url);
        onNavigationStateChange?.(page);
      }}
      onOpenWindow={({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl)}
      onRenderProcessGone={onContentProcessDidTerminate}
      onShouldStartLoadWithRequest={(request: { url: string; isTopFrame?: boolean }) => {
        const { url, isTopFrame = true } = request; // Android doesn't tell
        if (!matchesOrigin(originWhitelist, url)) {
          // A frame, such as an advertisement's, would start calls and messages that nobody has asked for.
          if (isTopFrame) openUrl(url).catch(() => undefined);
          return false;
        }
        const isAllowed = onShouldStartLoadWithRequest?.(request) ?? true;
        if (isAllowed && isTopFrame) setAddress(url);
        return isAllowed;
      }}
      originWhitelist={everything}
      ref={ref}
      renderError={showNothing}
      source={'html' in source || isSafeAddress(source.uri) ? source : blank}
      webviewDebuggingEnabled={false}
    />
  );
}
