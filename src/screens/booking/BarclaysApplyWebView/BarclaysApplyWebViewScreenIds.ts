export const BarclaysApplyWebViewScreenIds = {
  screen: 'barclays-apply-webview-screen',
  webView: 'barclays-apply-webview-screen-webview',
  loading: 'barclays-apply-webview-screen-loading',
} as const;
