import { SSOOrchestrator } from '@/auth/links/SSOOrchestrator';
import { StoreAuthTokenProvider } from '@/auth/web/StoreAuthTokenProvider';
import { buildZandoroWebAuthCookies, NativeCookieInjector } from '@/auth/web/webAuthCookies';

/**
 * Lets the page know who is signed in, and nobody else: an earlier member's cookies go first. False when nobody is, or no
 * longer is.
 */
export async function injectAuthenticatedBridgeCookies(url: string): Promise<boolean> {
  const tokens = await new StoreAuthTokenProvider().getValidTokens();
  await new SSOOrchestrator().clearManagedAuthCookies(url);
  if (tokens) await new NativeCookieInjector().inject(buildZandoroWebAuthCookies(tokens));
  return tokens !== null;
}
