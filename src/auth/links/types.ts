import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import type { SalesforceHelpConfig } from './salesforceHelp';

/** What a caller knows of a link that it opens. */
export interface LinkMetadata {
  /** "SALESFORCE_HELP" for the help centre, else a partner as the content names it. */
  partnerId?: string;
  /** Further fields of the partner's sign-in form. */
  postStaticParams?: Record<string, string>;
  /** The page for a guest who isn't signed in. */
  unauthUrl?: string;
}

/** Where a link opens, and whether the member's session goes with it. */
export type SSOAction =
  /** In the browser over the app. */
  | { type: 'browser'; url: string }
  /** In the app's web view, after the sign-in cookies that an earlier page may have left for an address are removed. */
  | { type: 'webview'; url: string; managedCookieCleanupUrl?: string }
  /** In the app's web view, with the company's sign-in cookies. */
  | { type: 'open-zandoro-owned'; url: string }
  /** In the app's web view, after a form with the member's tokens was posted to `authUrl`. */
  | { type: 'start-partner-sso'; url: string; authUrl: string; additionalCookieDomains: readonly string[] }
  /** In the app's web view, with a one-time code of the help centre. */
  | { type: 'start-otc-sso'; url: string; salesforceConfig: SalesforceHelpConfig }
  /** After the guest has signed in. */
  | { type: 'require-login'; url: string };

export class SSORoutingError extends Error {
  override name = 'SSORoutingError';

  constructor(
    readonly reason: 'invalid-url' | 'unknown-partner',
    message: string,
  ) {
    super(message);
  }
}

export type WebViewRouteParams = RouteParams[typeof Screens.WebView];
