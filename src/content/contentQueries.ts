/*
 * Pairs cache keys with calls to `contentService`, as React Query options that hooks and
 * prefetches can share. Whatever varies the request, language or segment, is part of the key, so
 * two languages never share an entry. The options differ in how long content stays fresh, how long
 * it is kept and how failures are retried.
 */
import { queryOptions } from '@tanstack/react-query';

import { QueryKeys } from '@/store/queryKeys';

import { contentService } from './contentService';
import type { DealsUserSegment } from './deals/segments';
import { expectDeals } from './fetchers/offers';

const MINUTE_MS = 60_000;
/**
 * Fresh for 5 minutes, dropped after 10 minutes without an observer, and tried once more a second
 * after a failure.
 */
const lifetime = { staleTime: 5 * MINUTE_MS, gcTime: 10 * MINUTE_MS, retry: 1, retryDelay: 1000 };
/** For pictures that the app begins with: they stay as long as it runs. */
const pictureLifetime = { staleTime: 5 * MINUTE_MS, gcTime: Number.POSITIVE_INFINITY };

/* Content that the start loads, so that screens have it when they open. */

export const getSplashScreenQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_SPLASH_SCREEN, language],
    queryFn: () => contentService.getSplashScreen(language),
    ...pictureLifetime,
  });

export const getHeroCarouselQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_HERO_CAROUSEL, language],
    queryFn: () => contentService.getHeroCarousel(language),
    ...pictureLifetime,
  });

export const getTravelBundleTabsQuery = (language: string) => {
  // Lower-cased before it enters the key, so that 'EN-us' and 'en-us' share one entry and one
  // request.
  const bundleLanguage = language.toLowerCase();
  return queryOptions({
    queryKey: [QueryKeys.GET_TRAVEL_BUNDLE_TABS, bundleLanguage],
    queryFn: () => contentService.getTravelBundleTabs(bundleLanguage),
    ...lifetime,
  });
};

export const getSpecialRatesQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_SPECIAL_RATES, language],
    queryFn: () => contentService.getSpecialRates(language),
    ...lifetime,
  });

export const zrCorviaSubscriptionAmountQuery = queryOptions({
  queryKey: [QueryKeys.GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT],
  queryFn: () => contentService.getZrCorviaSubscriptionAmount(),
  ...lifetime,
});

export const mobileSurfaceIdsQuery = queryOptions({
  queryKey: [QueryKeys.GET_MOBILE_SURFACE_IDS],
  queryFn: () => contentService.getMobileSurfaceIds(),
  ...lifetime,
});

export const getAccountScreenContentQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_ACCOUNT_SCREEN_CONTENT, language],
    queryFn: () => contentService.getAccountScreenContent(language),
    staleTime: 30 * MINUTE_MS,
    gcTime: Number.POSITIVE_INFINITY,
    retry: 3,
    // The count starts at 0, so the three retries wait 1, 2 and 4 seconds. The cap would first
    // matter at a count of 5, where 1000 * 2 ** 5 gives 32,000.
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, 30_000),
  });

export const getOffersDealsContentQuery = (language: string, segment: DealsUserSegment) =>
  queryOptions({
    queryKey: [QueryKeys.GET_OFFERS_DEALS_CONTENT, language, segment],
    // The check runs inside the query function, so an error it throws fails the query and the
    // cache keeps what it had.
    queryFn: async () => expectDeals(await contentService.getOffersDealsContent(language, segment)),
    ...lifetime,
  });
