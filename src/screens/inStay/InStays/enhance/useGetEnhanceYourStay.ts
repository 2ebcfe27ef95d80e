/*
 * Loads the editors' cards in the app's language and applies the partner flags. If no card is
 * left, be it while loading, after a failure or with every slot empty, two general hotel cards
 * stand in, so the result is never empty.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { useFeatureFlag } from '@/content/appConfig/useFeatureFlag';
import { contentService } from '@/content/contentService';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { type EnhanceYourStayCard, getFallbackCards, transformEnhanceYourStay } from './enhanceYourStayCards';

const MINUTE_MS = 60_000;

/**
 * Each language has its own cache entry, fresh for five minutes.
 */
const getEnhanceYourStayQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_ENHANCE_YOUR_STAY, language],
    queryFn: () => contentService.getEnhanceYourStay(language),
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 1,
    retryDelay: 1000,
  });

/** What editors offer to guests in the house. */
export function useGetEnhanceYourStay(): EnhanceYourStayCard[] {
  const { t } = useLocale();
  // Lower case goes into both the key and the request, so "en-US" and "en-us" share one entry.
  const { data } = useQuery(getEnhanceYourStayQuery(useAppSelector(selectLanguage).toLowerCase()));
  // Applied after loading, so a changed flag needs no new request.
  const flags = {
    enhanceYourStayApplebees: useFeatureFlag('enhanceYourStayApplebees'),
    enhanceYourStayDiningPartners: useFeatureFlag('enhanceYourStayDiningPartners'),
    enhanceYourStayTravelPartners: useFeatureFlag('enhanceYourStayTravelPartners'),
  };
  const cards = transformEnhanceYourStay(data, flags, t);
  return cards.length > 0 ? cards : getFallbackCards(t);
}
