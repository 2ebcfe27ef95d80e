import { ZANDWebView } from '@/components/webView/ZANDWebView';

import { WebViewScreenIds } from './WebViewIds';

const BLANK = 'about:blank';

/** A text written by editors. Its links open outside. */
export const InlinePage = ({ html }: { html: string }) => (
  <ZANDWebView
    onShouldStartLoadWithRequest={({ url }) => url === BLANK}
    originWhitelist={[BLANK]}
    sharedCookiesEnabled
    source={{ html }}
    testID={WebViewScreenIds.screen}
  />
);
