/*
 * Puts the app's own rules between a screen and the platform's web view. It adds the passwords of
 * the selected environment's hosts, keeps cookies unshared unless asked, and trims the request to
 * what its method may carry.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import type { WebViewHandle, WebViewProps, WebViewSource } from '@/platform/webView/types';
import { WebView } from '@/platform/webView/WebView';

import { useCredentialsByHost } from './useCredentialsByHost';

/**
 * `basicAuthCredentials` isn't among these props: screens can't bring passwords of their own.
 */
export type ZANDWebViewProps = Pick<
  WebViewProps,
  | 'source'
  | 'injectedJavaScriptBeforeContentLoaded'
  | 'injectedJavaScript'
  | 'onMessage'
  | 'onNavigationStateChange'
  | 'onShouldStartLoadWithRequest'
  | 'onOpenWindow'
  | 'onError'
  | 'onHttpError'
  | 'onLoadEnd'
  | 'isUnseen'
  | 'scrollEnabled'
  | 'style'
  | 'testID'
  | 'originWhitelist'
  | 'sharedCookiesEnabled'
> & { ref?: Ref<WebViewHandle> };

/** Web content inside the app. */
export function ZANDWebView({ source, style, sharedCookiesEnabled = false, ...props }: ZANDWebViewProps) {
  // The spread comes first, so the props set after it win.
  return (
    <WebView
      {...props}
      basicAuthCredentials={useCredentialsByHost()}
      sharedCookiesEnabled={sharedCookiesEnabled}
      source={toRequest(source)}
      style={[styles.view, style]}
    />
  );
}

/** A GET carries neither a body nor headers of its own. */
function toRequest(source: WebViewSource): WebViewSource {
  if ('html' in source) return source;
  const { uri, method = 'GET', headers, body } = source;
  // A source without a method counts as a GET, so its body is dropped even when it has one.
  return method === 'POST' ? { uri, method, headers, body } : { uri, method };
}

const styles = StyleSheet.create({ view: { flex: 1 } });
