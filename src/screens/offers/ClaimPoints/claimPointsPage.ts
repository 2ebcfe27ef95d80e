import { StoreAuthTokenProvider } from '@/auth/web/StoreAuthTokenProvider';
import { buildZandoroWebAuthCookies, NativeCookieInjector } from '@/auth/web/webAuthCookies';
import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';
import { getAppFlavor } from '@/services/environments/flavor';

export function buildClaimPointsAddress(endpoint: string, voucherNumber: string | undefined): string {
  const { href } = new URL('/zandoro-rewards/claim-points', endpoint);
  return voucherNumber ? `${href}?voucherNumber=${encodeURIComponent(voucherNumber)}` : href;
}

/** The sign-in cookies never reach the local company. It gets the access token as a header, and nobody else does. */
export function getSessionHeaders(address: string, accessToken: string): Record<string, string> | undefined {
  const isLocal =
    getAppFlavor().variant === 'mock' && new URL(address).origin === new URL(getLocalCompanyAddress()).origin;
  return isLocal && accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
}

const cookies = new NativeCookieInjector();

/**
 * Hands the page a member's session, and tells the access token in it. Fails when an earlier member's cookies may still be
 * there. Without new ones the page opens all the same.
 */
export async function prepareSession(memberNumber: string | undefined): Promise<string> {
  await cookies.clear();
  const tokens = memberNumber ? await new StoreAuthTokenProvider().getValidTokens() : null;
  if (!tokens) return '';
  await cookies.inject(buildZandoroWebAuthCookies(tokens)).catch(() => undefined);
  return tokens.accessToken;
}
