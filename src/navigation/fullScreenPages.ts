import { StackActions } from '@react-navigation/native';

import { rootNavigationRef } from './rootNavigationRef';
import { Screens } from './screens';

/** The routes that are presented as `fullScreen`. */
export const fullScreenPages: readonly string[] = [
  Screens.WebView,
  Screens.ApplebeesOrderWebView,
  Screens.BarclaysApplyWebView,
  Screens.CanaryCheckIn,
  Screens.CanaryUpsells,
  Screens.CanaryMobileKey,
  Screens.CanaryTipping,
  Screens.CanaryChat,
  Screens.CanaryCheckOut,
];

/**
 * For what opens a screen from outside. On an iPhone every screen above such a page belongs to it, and covers all that the
 * app says in toasts and sheets.
 */
export function closeFullScreenPages(): void {
  const { key, routes = [] } = rootNavigationRef.getRootState() ?? {};
  const first = routes.findIndex(({ name }) => fullScreenPages.includes(name));
  if (first > 0) rootNavigationRef.dispatch({ ...StackActions.pop(routes.length - first), target: key });
}
