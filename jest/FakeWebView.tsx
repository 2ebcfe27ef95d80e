import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import type { WebViewHandle, WebViewProps } from '@/platform/webView/types';

let hasEnded = false;
let openView: () => void;

/** The page side of the one web view that is open: a test speaks for the page, and sees what the app does with it. */
export const webPage = {
  props: undefined as unknown as WebViewProps,
  goBack: jest.fn(),
  reload: jest.fn(() => {
    if (hasEnded) openView();
    hasEnded = false;
  }),
  injectJavaScript: jest.fn(),
  postMessage: jest.fn(),
  /** The phone ends the page's process. As on Android, a reload then begins anew with the source. */
  endProcess: () => {
    hasEnded = true;
    webPage.props.onContentProcessDidTerminate?.();
  },
} satisfies WebViewHandle & Record<string, unknown>;

/** Stands in for the device's web view: `jest.mock('@/platform/webView/WebView', () => ({ WebView: FakeWebView }))`. */
export function FakeWebView(props: WebViewProps) {
  const [viewCount, setViewCount] = useState(1);
  useImperativeHandle(props.ref, () => webPage);
  useLayoutEffect(() => {
    openView = () => setViewCount(viewCount + 1);
    Object.assign(webPage, { props });
  });
  return <FakeView {...props} key={viewCount} />;
}

function FakeView(props: WebViewProps) {
  const tellStart = useEffectEvent(() => {
    const url = 'uri' in props.source ? props.source.uri : '';
    props.onNavigationStateChange?.({ url, title: '', loading: true, canGoBack: false });
  });
  useEffect(() => tellStart(), []);
  return <View testID={props.testID} />;
}
