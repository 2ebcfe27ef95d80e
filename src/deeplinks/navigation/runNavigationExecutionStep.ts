import { CommonActions } from '@react-navigation/native';

import { isAllowedDomain } from '@/auth/links/domains';
import { isBlockedHost, isIpLiteral } from '@/auth/links/linkSafety';
import { openExternalLink } from '@/auth/links/openExternalLink';
import { openInBrowser } from '@/auth/links/openInBrowser';
import { waitForAuthPages } from '@/auth/session/authPages';
import { SEARCH_PREFILL_KEYS } from '@/booking/criteria/searchPrefillKeys';
import { isForOtherApp, resolveLink } from '@/content/markup/resolveLink';
import { closeFullScreenPages } from '@/navigation/fullScreenPages';
import { releaseHeldScreen, waitForOrders } from '@/navigation/heldScreens';
import { closeSheets } from '@/navigation/openSheets';
import { APP_HOME_ROOT_STATE, resetRootNavigator, type RootState } from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { findBrowser } from '@/platform/browserSheet/findBrowser';
import { openUrl } from '@/platform/links/links';
import { parseUrl } from '@/platform/links/parseUrl';
import { settings } from '@/platform/settings/settings';
import { cancelRoomsSearchEdit } from '@/store/slices/bookingSlice';
import { clearSessionParams, type LinkParams, setSessionParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import type { DeepLinkContext } from '../pipeline/types';
import { type PreparedLink, runPreNavigationSyncStep } from './contextSync';
import { buildTargetState, mapDeepLinkScreenToNativeTarget, type NativeTarget } from './nativeTargets';

/** Replaces all open screens, also those that hold on to their guest. */
export async function openStack(state: RootState): Promise<void> {
  await releaseHeldScreen();
  resetRootNavigator(state);
}

export const navigateToHomeRoot = (): Promise<void> => openStack(APP_HOME_ROOT_STATE);

/** The page of the web site, in the app or in the browser. Fails for an address that must not open. */
const openPage = (link: string): Promise<void> =>
  openExternalLink(
    resolveLink(link) ?? link,
    {},
    { navigateToWebView: (params) => rootNavigationRef.navigate(Screens.WebView, params) },
  );

/** Only what a browser, the telephone, mails or messages take leaves the app, and nothing for the network around it. */
async function openExternalBrowser(link: string): Promise<void> {
  const url = parseUrl(link);
  const isPage = url !== null && /^https?:$/.test(url.protocol);
  const isSafe = isPage ? !isIpLiteral(url.hostname) && !isBlockedHost(url.hostname) : isForOtherApp(link);
  if (!isSafe) throw new Error('Link refused');
  if (!isPage || !isAllowedDomain(url.hostname, [settings.companyDomain])) await openUrl(link);
  // Android would hand the company's own pages back to this app, which would open them outside again.
  else await ((await findBrowser()) ? openInBrowser : openPage)(link);
}

const stackedScreens: readonly string[] = [
  Screens.SearchResults,
  Screens.PropertyOverview,
  Screens.Rooms,
  Screens.Tabs,
];

/** Screens without parents of their own open above what the guest is looking at, unless the app is still starting. */
function takesWholeStack({ screen }: NativeTarget): boolean {
  const open = rootNavigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  const isStarting = open.at(-1) === Screens.Splash || (open.length <= 1 && open[0] !== Screens.Tabs);
  return isStarting || stackedScreens.includes(screen);
}

const searchScreens: readonly (string | undefined)[] = ['Home', 'SearchResults', 'PropertyOverview', 'Rooms'];

/**
 * Keeps what the search form and the enrollment take over. A search that is written already isn't kept: the form would
 * later put it in place of what the guest has changed since.
 */
function keepSessionParams(screen: string | undefined, params: LinkParams = {}) {
  const written: readonly string[] = searchScreens.includes(screen) ? SEARCH_PREFILL_KEYS : [];
  const kept = Object.entries(params).filter(([key]) => key === 'promotionTrackingCode' || !written.includes(key));
  store.dispatch(setSessionParams(Object.fromEntries(kept)));
}

/** The search and the screen change in one go: no screen ever shows, or orders, half of each. */
function openNativeScreen({ context, navigationParams, write }: PreparedLink, target: NativeTarget, isWhole: boolean) {
  const params = { ...context.validatedParams, ...navigationParams };
  // A search that is just being changed would otherwise come back over the link's. Beneath the link's page it goes on.
  if (isWhole) store.dispatch(cancelRoomsSearchEdit());
  write?.();
  keepSessionParams(context.resolvedDestination?.screen, context.validatedParams);
  if (isWhole) {
    resetRootNavigator(buildTargetState(target, params));
    return;
  }
  closeFullScreenPages();
  rootNavigationRef.dispatch(CommonActions.navigate(target.screen, params));
}

/** Opens what a link leads to, unless it was overtaken by a later one. */
export async function runNavigationExecutionStep(linked: DeepLinkContext, isLatest = () => true): Promise<void> {
  if (linked.authIntercepted) return;
  const since = Date.now();
  const prepared = await runPreNavigationSyncStep(linked);
  await waitForAuthPages();
  await waitForOrders(since); // the guest may have pressed Book Now meanwhile
  if (!isLatest()) return;
  closeSheets();
  const { context } = prepared;
  const { type, screen } = context.resolvedDestination ?? {};
  if (type === 'home') {
    await navigateToHomeRoot();
    return;
  }
  const target = type === 'native' ? mapDeepLinkScreenToNativeTarget(screen) : undefined;
  if (target) {
    const isWhole = takesWholeStack(target);
    if (isWhole) await releaseHeldScreen();
    openNativeScreen(prepared, target, isWhole);
    return;
  }
  store.dispatch(clearSessionParams());
  const link = context.canonicalUrl ?? context.rawUrl;
  if (type === 'external') await openExternalBrowser(link);
  else if (type) await openPage(link);
}
