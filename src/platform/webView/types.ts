import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The page of an address, or one written by the app. */
export type WebViewSource =
  | { html: string; baseUrl?: string }
  | { uri: string; method?: 'GET' | 'POST'; headers?: Record<string, string>; body?: string };

export interface BasicAuthCredential {
  /** A host, or with a leading "." every host under a domain. */
  host: string;
  username: string;
  password: string;
}

/** Where the web view stands. */
export interface WebViewPage {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebViewEvent<Details> {
  nativeEvent: Details;
}

export interface WebViewHandle {
  /** To the page before, on phones: browsers have no key for it. */
  goBack(): void;
  reload(): void;
  /** Runs a script in the page that is shown. */
  injectJavaScript(script: string): void;
  /** The page receives a "message" event with this text. */
  postMessage(message: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  /** Each is given to its own host only, and only while a page of that host is open. */
  basicAuthCredentials?: BasicAuthCredential[];
  /**
   * Patterns such as "https://*". What matches none is handed to the operating system, if it isn't a frame that asks. "*" is
   * every safe origin.
   */
  originWhitelist?: string[];
  /** Shares the app's cookies. Browsers always do. */
  sharedCookiesEnabled?: boolean;
  /** Runs before the scripts of each page; on Android as soon as the page is there, maybe after some of them. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /** Runs whenever a page has loaded. */
  injectedJavaScript?: string;
  /** What the page says with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (event: WebViewEvent<{ url: string; data: string }>) => void;
  onNavigationStateChange?: (page: WebViewPage) => void;
  /** Frames within the page ask too, but only iPhones tell which. */
  onShouldStartLoadWithRequest?: (request: { url: string; isTopFrame?: boolean }) => boolean;
  /** A link in the page wants a window of its own. Without this it opens over the app, and the page stays as it is. */
  onOpenWindow?: (url: string) => void;
  onLoad?: (event: WebViewEvent<{ url: string }>) => void;
  /** The end of each load, failed ones included. */
  onLoadEnd?: () => void;
  onError?: (event: WebViewEvent<{ url: string; description: string }>) => void;
  onHttpError?: (event: WebViewEvent<{ url: string; statusCode: number; description: string }>) => void;
  /** The system ended the page's process: it shows nothing until it is reloaded. Without this it is, a few times. */
  onContentProcessDidTerminate?: () => void;
  /** Off for a page that is as high as what it holds. */
  scrollEnabled?: boolean;
  /** Nobody sees the page: in browsers the keyboard and screen readers pass it over too. */
  isUnseen?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
