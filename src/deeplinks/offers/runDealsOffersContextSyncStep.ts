import { waitForStore } from '@/auth/session/waitForStore';
import { hasCredentials } from '@/auth/useAuthState';
import { getOffersDealsContentQuery } from '@/content/contentQueries';
import { contentService } from '@/content/contentService';
import { getDealsUserSegment } from '@/content/deals/segments';
import type { OfferDetailContent } from '@/navigation/offerParams';
import { waitAtMost } from '@/services/waitAtMost';
import { queryClient } from '@/store/queryClient';
import { selectApiClientsReady } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { readTrimmedRouteParam } from '../pipeline/linkParams';
import type { DeepLinkContext } from '../pipeline/types';
import { findDealByDeepLinkId } from './findDealByDeepLinkId';

const LIMIT_MS = 5000;

const withScreen = (context: DeepLinkContext, screen: string): DeepLinkContext => ({
  ...context,
  resolvedDestination: { type: 'native', ...context.resolvedDestination, screen },
});

/** Asks for the offers of today: the list that the start has loaded may not hold the one that the campaign is about. */
async function findOffer(dealId: string, promoCode?: string): Promise<OfferDetailContent | undefined> {
  await waitForStore(selectApiClientsReady, LIMIT_MS); // a link may come before the app has its clients
  const { app, auth } = store.getState();
  const segment = getDealsUserSegment(hasCredentials(auth));
  const answer = await waitAtMost(
    LIMIT_MS,
    contentService.getOffersDealsContent(app.language, segment).catch(() => undefined),
  );
  const loaded = queryClient.getQueryData(getOffersDealsContentQuery(app.language, segment).queryKey);
  return findDealByDeepLinkId(typeof answer === 'object' ? answer : loaded, dealId, promoCode);
}

/** Leads a link that names an offer to that offer's page, or to the list of offers when there is none of that name. */
export async function runDealsOffersContextSyncStep(context: DeepLinkContext) {
  const { validatedParams, trackingParams } = context;
  const dealId = readTrimmedRouteParam(validatedParams?.dealId);
  if (!dealId) return { context };
  const promoCode = readTrimmedRouteParam(validatedParams?.promoCode) ?? trackingParams?.promoCode;
  const offer = await findOffer(dealId, promoCode);
  if (!offer) return { context: withScreen(context, 'DealsOffersScreen') };
  const content = promoCode ? { ...offer, registerPromotionCode: promoCode } : offer;
  return { context: withScreen(context, 'OfferDetailScreen'), navigationParams: { content } };
}
