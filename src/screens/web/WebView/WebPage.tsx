import { useState } from 'react';

import type { WebViewRouteParams } from '@/auth/links/types';
import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import type { WebViewSource } from '@/platform/webView/types';

import { buildPartnerPostRequest } from './buildPartnerPostRequest';
import { makeStorageReset } from '@/screens/web/shared/makeStorageReset';
import { PageSpinner } from '@/screens/web/shared/PageSpinner';
import { PageTrouble } from '@/screens/web/shared/PageTrouble';
import { useBackWithinPage } from '@/screens/web/shared/useBackWithinPage';
import { WebViewScreenIds } from './WebViewIds';

const PRE_LOAD_STORAGE_RESET = makeStorageReset('__zandoroMobileSSOWiped__');

function getFirstSource({ url = '', ssoToken, accessToken, postStaticParams }: WebViewRouteParams): WebViewSource {
  if (!ssoToken || !url) return { uri: url };
  return buildPartnerPostRequest({ uri: url, idToken: ssoToken, accessToken, staticParams: postStaticParams });
}

/** A web address. After a partner has signed the member in, the page that the member asked for follows. */
export function WebPage({ params }: { params: WebViewRouteParams }) {
  const { redirectUrl, preserveWebStorage } = params;
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const back = useBackWithinPage(!redirectUrl || hasLoaded);
  // A sign-in that fails doesn't keep the guest from the page behind it.
  const reportFailure = () => setHasFailed(!redirectUrl || hasLoaded);

  const retry = () => {
    setHasLoaded(false);
    setHasFailed(false);
  };
  if (hasFailed) return <PageTrouble onRetry={retry} />;
  return (
    <AboveKeyboard isWebPage>
      <ZANDWebView
        {...back}
        injectedJavaScriptBeforeContentLoaded={preserveWebStorage ? undefined : PRE_LOAD_STORAGE_RESET}
        onError={reportFailure}
        // Below 500 the page itself says what is wrong.
        onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && reportFailure()}
        onLoadEnd={() => setHasLoaded(true)}
        sharedCookiesEnabled
        source={hasLoaded && redirectUrl ? { uri: redirectUrl } : getFirstSource(params)}
        testID={WebViewScreenIds.screen}
      />
      {!hasLoaded && <PageSpinner />}
    </AboveKeyboard>
  );
}
