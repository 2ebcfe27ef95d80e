import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Screens } from '@/navigation/screens';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { getCruiseSearchRedirectUrl } from './getCruiseSearchRedirectUrl';
import type { SearchRecord } from './parseWidgetSearchUrl';
import type { TravelBundleTabKey } from './travelBundleTabs';
import { TravelBundleWidgetErrorState, TravelBundleWidgetLoadingState } from './TravelBundleWidgetStates';
import { useGlacivaSearchHandoff } from './useGlacivaSearchHandoff';
import { useTravelBundleWidgetLifecycle } from './useTravelBundleWidgetLifecycle';
import { readWidgetMessage, type WidgetMessageEvent } from './widgetMessages';
import { buildWidgetHtml } from './widgetPage';

interface WidgetViewProps {
  activeTab: TravelBundleTabKey;
  scriptPath: string;
  onSearchSubmit: (search: SearchRecord) => void;
}

/** The search form of one category, with what covers it while it loads or after it has failed. */
export function WidgetView({ activeTab, scriptPath, onSearchSubmit }: WidgetViewProps) {
  const language = useAppSelector(selectLanguage);
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const { openLink } = useOpenExternalLink({ webViewRoute: Screens.BundleSearchWebView });
  const handoff = useGlacivaSearchHandoff({ onSearchSubmit, onOpenResults: openLink });
  const lifecycle = useTravelBundleWidgetLifecycle();
  const [retryCount, setRetryCount] = useState(0);
  const [cruiseUrl, setCruiseUrl] = useState<string>();

  const retry = () => {
    setRetryCount(retryCount + 1);
    lifecycle.reset();
  };

  const receiveMessage = (event: WidgetMessageEvent) => {
    const message = readWidgetMessage(event, endpoint);
    if (!message) return;
    handoff.onMessage(message);
    lifecycle.onMessage(message);
  };

  const canLoad = (request: { url: string }): boolean => {
    if (!handoff.onShouldStartLoadWithRequest(request)) return false;
    const marked = getCruiseSearchRedirectUrl(request.url);
    if (marked) setCruiseUrl(marked);
    return !marked;
  };

  const html = buildWidgetHtml({ activeTab, language, endpoint, scriptPath, retryCount });
  return (
    <>
      <ZANDWebView
        key={retryCount}
        onError={lifecycle.onError}
        onHttpError={lifecycle.onHttpError}
        onLoadEnd={lifecycle.onLoadEnd}
        onMessage={receiveMessage}
        onShouldStartLoadWithRequest={canLoad}
        sharedCookiesEnabled
        source={cruiseUrl ? { uri: cruiseUrl } : { html, baseUrl: endpoint }}
        style={styles.page}
      />
      {lifecycle.state === 'loading' && <TravelBundleWidgetLoadingState />}
      {lifecycle.state === 'error' && <TravelBundleWidgetErrorState onRetry={retry} />}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
