/*
 * Ties the verification page's web view to the hooks that reload it, give it its context, guard
 * the way out and finish the enrollment. A load marks the page as arrived and notes whether it is
 * the endpoint's own, which is what lets the context go out unasked. Messages from the page are
 * looked up by event name: tokens begin a session, and a navigation request waits for that session
 * before the screen is left. The address from navigation changes drives the leave guards, the
 * title and the script put into the confirmation page.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { parseUrl } from '@/platform/links/parseUrl';
import { useCredentialsByHost } from '@/components/webView/useCredentialsByHost';
import { useLocale } from '@/content/useLocale';
import type { WebViewEvent, WebViewHandle, WebViewPage } from '@/platform/webView/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import {
  getAuthCompleteAccessToken,
  getAuthCompleteIdToken,
  getAuthCompleteRefreshToken,
  readPageMessage,
} from './pageMessages';
import { confirmationNavigationScript, pagePreparationScript } from './pageScripts';
import { useFinishVerification } from './useFinishVerification';
import { useLeaveGuards } from './useLeaveGuards';
import { useMfaContext } from './useMfaContext';
import { useReloads } from './useReloads';

const getHost = (url: string): string | undefined => parseUrl(url)?.host;

/** The company's page on which a new member proves the telephone number. */
function buildMfaWebViewUrl(endpoint: string, language: string): string {
  // The query keeps the language as it is stored, while the path wants it in lower case with a
  // hyphen: "en_US" gives "/en-us/" in the path and "locale=en_US" in the query.
  const query = new URLSearchParams({ locale: language, platform: 'android' });
  return `${endpoint}/${language.toLowerCase().replace('_', '-')}/zandoro-rewards/mfa-confirmation?${query.toString()}`;
}

export function useMfaWebViewScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.MfaWebView>>();
  const navigation = useNavigation();
  const { t } = useLocale();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const language = useAppSelector(selectLanguage);
  const basicAuthCredentials = useCredentialsByHost();
  const webviewRef = useRef<WebViewHandle>(null);
  const [start, setStart] = useState<string>();
  const [address, setAddress] = useState('');
  const [isOwnPageShown, setIsOwnPageShown] = useState(false);
  const isOwn = (url: string) => getHost(url) === getHost(endpoint);

  // noteLoad is held back from what is spread into the result: the screen gets handleWebViewLoad,
  // which calls it and also records whose page came.
  const { noteLoad, ...loads } = useReloads(webviewRef);
  /** On Android the page then begins anew. After a right code none must be asked for again. */
  const handleContentProcessDidTerminate = () => {
    // The stored address takes the place of the built one in the result, so the new start is the
    // confirmation page and not the form for the number.
    if (address.includes('confirmation-page')) setStart(address);
    loads.handleContentProcessDidTerminate();
  };
  // A crash sets isWebViewLoaded back, which stops the wait for the unasked context until the page
  // has loaded again.
  const isOwnPageReady = loads.isWebViewLoaded && !loads.hasFailed && isOwnPageShown;
  const { handleReady, handleReceived } = useMfaContext(webviewRef, params, isOwnPageReady);
  const { beginSession, finish, isFinished } = useFinishVerification();
  // Once the enrollment is finished the guards no longer get the page's address and let go.
  // Otherwise they would catch the very reset that leads away from here.
  useLeaveGuards(isFinished ? '' : address, finish);

  // The tokens must come before the navigation request: finish waits for a session that has begun,
  // and goes on without one when none has.
  const handlers: Record<string, (payload: Record<string, unknown>) => void> = {
    'zan.mfa.context.ready': handleReady,
    'zan.mfa.context.received': handleReceived,
    'zan.auth.complete': (payload) =>
      beginSession({
        accessToken: getAuthCompleteAccessToken(payload),
        refreshToken: getAuthCompleteRefreshToken(payload),
        idToken: getAuthCompleteIdToken(payload),
      }),
    'zan.account.navigation.requested': () => void finish(),
  };

  /** Only the company's own pages are heard: a message may carry a session. */
  const handleWebViewMessage = ({ nativeEvent: { url, data } }: WebViewEvent<{ url: string; data: string }>) => {
    if (!isOwn(url)) return;
    const message = readPageMessage(data);
    // The own-key check keeps an event named like an inherited member, such as "toString", from
    // being called as a handler.
    if (message && Object.hasOwn(handlers, message.event)) handlers[message.event]?.(message.payload);
  };

  const handleWebViewLoad = ({ nativeEvent: { url } }: WebViewEvent<{ url: string }>) => {
    noteLoad();
    setIsOwnPageShown(isOwn(url));
  };

  const handleWebViewNavigationStateChange = ({ url, loading }: WebViewPage) => {
    setAddress(url);
    // Leaving for another host clears the flag at once, but it is set again only by a finished
    // load, so a page still on its way doesn't count as shown.
    if (!isOwn(url)) setIsOwnPageShown(false);
    // The address is already stored by now, so the guards change while the page loads; the title
    // and the script wait until it is there.
    if (loading || !url.includes('confirmation-page')) return;
    navigation.setOptions({ title: t('enrollment.webView.profileSetupNavTitle') });
    webviewRef.current?.injectJavaScript(confirmationNavigationScript);
  };

  return {
    mfaWebViewUrl: start ?? buildMfaWebViewUrl(endpoint, language),
    basicAuthCredentials,
    injectedJavaScript: pagePreparationScript,
    webviewRef,
    ...loads,
    handleContentProcessDidTerminate,
    handleWebViewLoad,
    handleWebViewMessage,
    handleWebViewNavigationStateChange,
  };
}
