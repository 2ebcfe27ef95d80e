import { queryOptions, useQuery } from '@tanstack/react-query';

import { QueryKeys } from '@/store/queryKeys';

import { contentService } from '../contentService';
import { DEFAULT_AEM_LOCALE } from '../localeCodes';
import type { CardOfferMappingsContent } from '../types';
import { listCardOfferGroups } from './listCardOfferGroups';

const MINUTE_MS = 60_000;
const noOffers: CardOfferMappingsContent = { data: { creditCardOfferMappings: { items: [] } } };

export const getCreditCardOfferMappingsQuery = (locale: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_CREDIT_CARD_OFFER_MAPPINGS, locale],
    queryFn: () => contentService.getCreditCardOfferMappings(locale),
    staleTime: 30 * MINUTE_MS,
    gcTime: Infinity,
    retry: 3,
    retryDelay: (attempt) => Math.min(1000 * 2 ** attempt, 30_000),
  });

/** The payment cards that carry the company's name, and what their holders are offered. */
export function useGetCreditCardOfferMappings(locale: string = DEFAULT_AEM_LOCALE) {
  const { data = noOffers, isLoading, error } = useQuery(getCreditCardOfferMappingsQuery(locale));
  return { data, isLoading, error };
}

/** For whoever shows their words: the language's offers come first, then the others' for what it lacks. */
export function useCardOffersIn(language: string, others?: string): CardOfferMappingsContent {
  const { data, isLoading } = useGetCreditCardOfferMappings(language);
  const { data: standIns } = useGetCreditCardOfferMappings(others);
  if (isLoading) return data;
  return { data: { creditCardOfferMappings: { items: [data, standIns].flatMap(listCardOfferGroups) } } };
}
