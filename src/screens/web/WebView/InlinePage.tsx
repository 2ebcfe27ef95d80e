import { theme } from '@/components/theme/theme';
import { ZANDWebView } from '@/components/webView/ZANDWebView';

import { WebViewScreenIds } from './WebViewIds';

const BLANK = 'about:blank';
const { color, spacing, typography } = theme;

/** As it stands, a text would be tiny on phones and touch the edges. */
const writePage = (text: string): string => `<!DOCTYPE html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body {
  background: ${color.background.default.lightest};
  color: ${color.foreground.default.primary};
  font: ${typography.fontSizes.base}px/1.5 Montserrat, system-ui, sans-serif;
  margin: ${spacing.xl}px;
  overflow-wrap: break-word;
}
a { color: ${color.foreground.brand.link}; }
</style>
${text}`;

/** A text written by editors. Its links open outside. */
export const InlinePage = ({ html }: { html: string }) => (
  <ZANDWebView
    onShouldStartLoadWithRequest={({ url }) => url === BLANK}
    originWhitelist={[BLANK]}
    sharedCookiesEnabled
    source={{ html: writePage(html) }}
    testID={WebViewScreenIds.screen}
  />
);
