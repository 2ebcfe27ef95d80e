/*
 * Gives a link its destination: outside the app for foreign addresses, a screen for company paths
 * that match a mapping, the web view for other company pages, and home with an error when no
 * address can be read.
 */
import type { DeepLinkConfig } from '../configuration/types';
import { isCompanyAddress, readAddress } from './addresses';
import { DESTINATION_RESOLVER_ERROR_CODES } from './errorCodes';
import { matchPath } from './matchPath';
import { addError, type DeepLinkContext, type DeepLinkDestination, DeepLinkStep } from './types';

function findDestination(url: URL, config: DeepLinkConfig): DeepLinkDestination {
  // The host comes first because the mappings know only paths: elsewhere.example/hotels/123 would
  // otherwise open a hotel screen.
  if (!isCompanyAddress(url, config)) return { type: 'external' };
  const match = matchPath(url.pathname, config.screenMappings);
  return match ? { type: 'native', screen: match.screen, requiresAuth: match.requiresAuth } : { type: 'webview' };
}

/** Decides about every link that no step before it has decided about. */
export function runDestinationResolverStep(context: DeepLinkContext, config: DeepLinkConfig): DeepLinkContext {
  // Keeps, for example, the home destination of a refused redirect.
  if (context.resolvedDestination) return context;
  const url = readAddress(context);
  if (url) return { ...context, resolvedDestination: findDestination(url, config) };
  const home = { ...context, resolvedDestination: { type: 'home' } as const };
  return addError(home, DeepLinkStep.DestinationResolver, DESTINATION_RESOLVER_ERROR_CODES.INVALID_URL);
}
