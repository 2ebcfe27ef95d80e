/*
 * Loads the legal texts for a tag and prepares them for display. The hook builds a query from the
 * request and the app's language, keeps earlier texts on show while new ones load, and filters and
 * sorts the raw response on the way out. The cache therefore holds the response as it came.
 */
import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query';

import { enrollmentService } from '@/services/enrollmentService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { asRecords, asStringArray, asText, getIn } from '../records';
import type { LegalCopyItem } from '../types';

export interface LegalCopyRequest {
  tag: string;
  language: string;
  /** Two letters; leaves out what isn't meant for that country. */
  country?: string;
}

const ENROLLMENT_CONSENT_TAG = 'zandoro:mobile/legal/enrollment-consent';
/**
 * Puts texts without an order behind those numbered below 99.
 */
const WITHOUT_ORDER = 99;

/** Some editors write "USA" among codes of two letters. */
const readCountry = (code: string): string => code.trim().toUpperCase().replace(/^USA$/, 'US');

/**
 * A filled `showOn` decides alone; `hideOn` counts only when `showOn` is empty.
 */
const isForCountry = ({ showOn, hideOn }: LegalCopyItem, country: string): boolean => {
  const has = (codes: unknown) => asStringArray(codes).some((code) => readCountry(code) === country);
  return asStringArray(showOn).length > 0 ? has(showOn) : !has(hideOn);
};

/** The texts meant for the country, in the editors' order. */
export const transformPolicies = (response: unknown, country?: string): LegalCopyItem[] => {
  // A country that is missing or blank switches the country filter off.
  const code = country?.trim().toUpperCase();
  return asRecords<LegalCopyItem>(getIn(response, 'data', 'legalCopy', 'items'))
    .filter((item) => asText(getIn(item.name, 'html'))?.trim())
    .filter((item) => !code || isForCountry(item, code))
    .sort((a, b) => (a.order ?? WITHOUT_ORDER) - (b.order ?? WITHOUT_ORDER));
};

/**
 * The consent texts also need a country, so their query waits until one is known.
 */
const canLoad = ({ tag, language, country }: LegalCopyRequest) =>
  Boolean(tag && language && (country || tag !== ENROLLMENT_CONSENT_TAG));

/**
 * The app's language is part of the key though it isn't sent, so switching it loads the texts
 * again even when the request stays the same.
 */
const getPoliciesQuery = (request: LegalCopyRequest, language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_POLICIES, request, { ...request, language }],
    queryFn: () => enrollmentService.getPolicies(request),
    enabled: canLoad(request),
    staleTime: 10 * 60_000,
    gcTime: 30 * 60_000,
  });

export const useGetLegalCopy = (request: LegalCopyRequest) => {
  const language = useAppSelector(selectLanguage);
  const { data, isLoading, isSuccess, isPlaceholderData, isFetching, refetch } = useQuery({
    ...getPoliciesQuery(request, language),
    placeholderData: keepPreviousData,
  });
  /** Until then there may be earlier texts, of another country or language, or none. */
  const isLoaded = isSuccess && !isPlaceholderData;
  // Earlier texts shown as a placeholder are filtered by the new country already, so check
  // `isLoaded` before treating them as the requested ones. A request that can't load yet doesn't
  // count as failed.
  return {
    data: transformPolicies(data, request.country),
    isLoading,
    isLoaded,
    hasFailed: canLoad(request) && !isLoaded && !isFetching,
    // A refetch ignores `enabled`, so offer this only once `hasFailed` is true.
    retry: () => void refetch(),
  };
};
