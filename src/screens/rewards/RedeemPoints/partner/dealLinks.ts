import { isLaunchableHttpsUrl } from '@/auth/links/linkSafety';

import { extractHttpUrl } from '../../shared/blocks/partnerDeals';
import type { PartnerLaunchParams } from '../../shared/blocks/usePartnerSSO';
import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';

/** Where a deal leads this guest, as editors have written it. The first that is there counts, even if it can't open. */
export function getDealLink(deal: RedeemDealItem, isAuthenticated: boolean): string {
  const partnerLink = isAuthenticated
    ? deal.ledraAuthPartnerURL || deal.authPartnerURL
    : deal.ledraUnauthPartnerURL || deal.unauthPartnerURL;
  return partnerLink || deal.learnMoreUrl;
}

/** Whatever isn't one key and one value is left out. */
const readPostParams = (text: string): Record<string, string> =>
  Object.fromEntries(
    text
      .split('|')
      .map((pair) => pair.split('=').map((part) => part.trim()))
      .filter((parts) => parts.length === 2) as [string, string][],
  );

/** How the deal's partner opens; nothing when the link mustn't. */
export function getDealLaunch(deal: RedeemDealItem, isAuthenticated: boolean): PartnerLaunchParams | undefined {
  const authUrl = extractHttpUrl(getDealLink(deal, isAuthenticated));
  if (!authUrl || !isLaunchableHttpsUrl(authUrl)) return undefined;
  const { ledraRequestPostParams } = deal;
  return {
    authUrl,
    partnerId: deal.ledraAuthPartnerURL ? 'LEDRA' : deal.partnerId,
    unauthUrl: extractHttpUrl(deal.ledraUnauthPartnerURL || deal.unauthPartnerURL) ?? undefined,
    postStaticParams: ledraRequestPostParams === undefined ? undefined : readPostParams(ledraRequestPostParams),
  };
}

/** The partner's own page, to which the sheet's button leads; nothing when it mustn't open. */
export function getOverlayUrl(deal: RedeemDealItem, isAuthenticated: boolean): string | undefined {
  const url = isAuthenticated ? deal.authPartnerURL : deal.unauthPartnerURL;
  return isLaunchableHttpsUrl(url) ? url : undefined;
}
