/*
 * Connects the web view of the verification with the app. Page messages are filtered by host,
 * parsed and passed to the handler named by their event; these supply the page with its context,
 * begin a session or finish the enrollment. Navigation events keep the current address, on which
 * the leave guards depend. Reloads, context and completion live in hooks of their own that share
 * the web view's ref or the loaded state.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { RouteParams } from '@/app/navigation/routeParams';
import type { Screens } from '@/app/navigation/screens';
import { parseUrl } from '@/auth/links/linkSafety';
import { useLocale } from '@/content/useLocale';
import type { WebViewEvent, WebViewHandle, WebViewPage } from '@/platform/webView/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { buildMfaWebViewUrl } from './buildMfaWebViewUrl';
import { readPageMessage, readTokens } from './pageMessages';
import { confirmationNavigationScript } from './pageScripts';
import { useFinishVerification } from './useFinishVerification';
import { useLeaveGuards } from './useLeaveGuards';
import { useMfaContext } from './useMfaContext';
import { useReloads } from './useReloads';

const getHost = (url: string): string | undefined => parseUrl(url)?.host;

export function useMfaWebViewScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.MfaWebView>>();
  const navigation = useNavigation();
  const { t } = useLocale();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const language = useAppSelector(selectLanguage);
  const webView = useRef<WebViewHandle>(null);
  const [address, setAddress] = useState('');

  const { isLoaded, handleLoad, handleCrash } = useReloads(webView);
  const { handleReady, handleReceived } = useMfaContext(webView, params, isLoaded);
  const { beginSession, finish, isFinished } = useFinishVerification();
  // Once the verification is finished, the guards no longer follow the page's address, so it can't
  // hold the screen back.
  useLeaveGuards(isFinished ? '' : address, finish);

  // The keys are the event names the page sends. Any other event is ignored.
  const handlers: Record<string, (payload: Record<string, unknown>) => void> = {
    'zan.mfa.context.ready': handleReady,
    'zan.mfa.context.received': handleReceived,
    'zan.auth.complete': (payload) => beginSession(readTokens(payload)),
    'zan.account.navigation.requested': () => void finish(),
  };

  /** Only the company's own pages are heard: a message may carry a session. */
  const handleMessage = ({ nativeEvent: { url, data } }: WebViewEvent<{ url: string; data: string }>) => {
    // Only the hosts are compared, so path and query may differ from those of the endpoint.
    if (getHost(url) !== getHost(endpoint)) return;
    const message = readPageMessage(data);
    // Object.hasOwn keeps an event called "toString" from reaching the function that every object
    // inherits.
    if (message && Object.hasOwn(handlers, message.event)) handlers[message.event]?.(message.payload);
  };

  const handleNavigation = ({ url, loading }: WebViewPage) => {
    setAddress(url);
    // The address is stored for every event, but the title and the script wait until the
    // confirmation page has stopped loading.
    if (loading || !url.includes('confirmation-page')) return;
    navigation.setOptions({ title: t('enrollment.webView.profileSetupNavTitle') });
    webView.current?.injectJavaScript(confirmationNavigationScript);
  };

  const url = buildMfaWebViewUrl(endpoint, language);
  return { url, webView, isLoaded, handleLoad, handleCrash, handleMessage, handleNavigation };
}
