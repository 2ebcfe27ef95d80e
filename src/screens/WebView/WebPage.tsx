/*
 * Shows a web address in the app, either loaded plainly or opened with a request that carries the
 * member's sign-in. A redirect address, if given, takes over once the first load has ended.
 */
import { useState } from 'react';

import type { WebViewRouteParams } from '@/auth/links/types';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import type { WebViewSource } from '@/platform/webView/types';

import { buildPartnerPostRequest } from './buildPartnerPostRequest';
import { makeStorageReset } from './shared/makeStorageReset';
import { WebViewScreenIds } from './WebViewIds';

const PRE_LOAD_STORAGE_RESET = makeStorageReset('__zandoroMobileSSOWiped__');

/**
 * Without a token or an address there is nothing to sign in with, so the address is loaded as it
 * is.
 */
function getFirstSource({ url = '', ssoToken, accessToken, postStaticParams }: WebViewRouteParams): WebViewSource {
  if (!ssoToken || !url) return { uri: url };
  return buildPartnerPostRequest({ uri: url, idToken: ssoToken, accessToken, staticParams: postStaticParams });
}

/** A web address. After a partner has signed the member in, the page that the member asked for follows. */
export function WebPage({ params }: { params: WebViewRouteParams }) {
  const { redirectUrl, preserveWebStorage } = params;
  // Goes to true once and stays so; later loads, the redirect's own among them, don't bring the
  // first source back.
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <ZANDWebView
      injectedJavaScriptBeforeContentLoaded={preserveWebStorage ? undefined : PRE_LOAD_STORAGE_RESET}
      onLoadEnd={() => setHasLoaded(true)}
      sharedCookiesEnabled
      source={hasLoaded && redirectUrl ? { uri: redirectUrl } : getFirstSource(params)}
      testID={WebViewScreenIds.screen}
    />
  );
}
