import { isBlockedHost, isHttps, isIpLiteral, isLocalCompany } from '@/auth/links/linkSafety';
import { parseUrl } from '@/platform/links/parseUrl';
import { askWithoutFollowing } from '@/platform/redirects/askWithoutFollowing';
import { toReachableAddress } from '@/services/http/ownHosts';

import type { DeepLinkConfig } from '../configuration/types';
import { PREPROCESS_ERROR_CODES } from './errorCodes';
import { addError, type DeepLinkContext, DeepLinkStep } from './types';

const MAX_REDIRECT_HOPS = 5;
/** For the whole way, however many redirects it has. */
const REDIRECT_TIMEOUT_MS = 5000;

class BlockedUrlError extends Error {
  override name = 'BlockedUrlError';
}

const isSafeToRequest = (url: URL): boolean =>
  !url.username &&
  !url.password &&
  (isLocalCompany(url) || (isHttps(url) && !isIpLiteral(url.hostname) && !isBlockedHost(url.hostname)));

async function resolveRedirectsSafely(start: URL, signal: AbortSignal): Promise<URL> {
  let url = start;
  for (let hops = 0; ; hops += 1) {
    if (!isSafeToRequest(url)) throw new BlockedUrlError(hops === 0 ? 'Unsafe URL' : 'Redirect target blocked');
    if (hops === MAX_REDIRECT_HOPS) throw new Error('Too many redirect hops');
    const { status, location } = await askWithoutFollowing(toReachableAddress(url.href), signal);
    if (status < 300 || status > 399) return url;
    if (!location) throw new Error('Missing redirect location header');
    const next = parseUrl(location, url);
    if (!next) throw new BlockedUrlError('Redirect target blocked');
    url = next;
  }
}

function findErrorCode(failure: unknown, isOverdue: boolean): string {
  if (isOverdue || (failure instanceof Error && /timeout/i.test(failure.message)))
    return PREPROCESS_ERROR_CODES.TIMEOUT;
  return failure instanceof BlockedUrlError ? PREPROCESS_ERROR_CODES.BLOCKED_URL : PREPROCESS_ERROR_CODES.NETWORK;
}

/** Links in the company's e-mails lead to a host that counts the click and only then to the page: finds that page. */
export async function runTrackingUrlsRedirectStep(
  context: DeepLinkContext,
  { preprocessUrls }: DeepLinkConfig,
): Promise<DeepLinkContext> {
  const step = DeepLinkStep.PreprocessTrackingRedirects;
  const url = parseUrl(context.rawUrl);
  if (!url) return addError(context, step, PREPROCESS_ERROR_CODES.INVALID_URL);
  if (!preprocessUrls.some(({ pattern }) => pattern.trim().toLowerCase() === url.host)) return context;
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), REDIRECT_TIMEOUT_MS);
  try {
    return { ...context, rawUrl: (await resolveRedirectsSafely(url, controller.signal)).href };
  } catch (failure) {
    const code = findErrorCode(failure, controller.signal.aborted);
    // Opened as it is, the link would lead to the refused address after all.
    const isRefused = code === PREPROCESS_ERROR_CODES.BLOCKED_URL;
    return addError(isRefused ? { ...context, resolvedDestination: { type: 'home' } } : context, step, code);
  } finally {
    clearTimeout(timer);
    controller.abort(); // only the address of the last page is wanted, not the page
  }
}
