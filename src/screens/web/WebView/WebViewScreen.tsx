import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { closeSheets } from '@/navigation/openSheets';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { canReceiveTokens, validateUrl } from '@/auth/links/linkSafety';
import type { WebViewRouteParams } from '@/auth/links/types';

import { InlinePage } from './InlinePage';
import { WebPage } from './WebPage';

/** Links from outside come here unchecked, and a member's tokens must reach nobody else. */
function canOpen({ url, ssoToken, accessToken }: WebViewRouteParams): boolean {
  if (ssoToken) return Boolean(accessToken && url && canReceiveTokens(url));
  return !url || validateUrl(url);
}

/** Web content inside the app: an inline text, an address, or a partner's sign-in followed by an address. */
export function WebViewScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.WebView>>();
  const { html } = params;
  const isRefused = !html && !canOpen(params);

  // The link may have been pressed in a sheet, which would stay over the page.
  useEffect(closeSheets, []);

  useEffect(() => {
    if (isRefused) navigation.navigate(Screens.Tabs, undefined, { pop: true });
  }, [isRefused, navigation]);

  if (isRefused) return null;
  return html ? <InlinePage html={html} /> : <WebPage key={JSON.stringify(params)} params={params} />;
}
