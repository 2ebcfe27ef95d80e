import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect } from 'react';
import { View } from 'react-native';

import type { WebViewHandle, WebViewProps } from '@/platform/webView/types';

/** The page side of the one web view that is open: a test speaks for the page, and sees what the app does with it. */
export const webPage = {
  props: undefined as unknown as WebViewProps,
  goBack: jest.fn(),
  reload: jest.fn(),
  injectJavaScript: jest.fn(),
  postMessage: jest.fn(),
} satisfies WebViewHandle & { props: WebViewProps };

/** Stands in for the device's web view: `jest.mock('@/platform/webView/WebView', () => ({ WebView: FakeWebView }))`. */
export function FakeWebView(props: WebViewProps) {
  useImperativeHandle(props.ref, () => webPage);
  useLayoutEffect(() => {
    Object.assign(webPage, { props });
  });
  const tellStart = useEffectEvent(() => {
    const url = 'uri' in props.source ? props.source.uri : '';
    props.onNavigationStateChange?.({ url, title: '', loading: true, canGoBack: false });
  });
  useEffect(() => tellStart(), []);
  return <View testID={props.testID} />;
}
