import { useQueries, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAuthState } from '@/auth/useAuthState';
import { contentService } from '@/content/contentService';
import { AUTHENTICATED_DEALS_USER_SEGMENT, UNAUTHENTICATED_DEALS_USER_SEGMENT } from '@/content/deals/segments';
import { useAemLanguageOptions } from '@/content/languageOptions';
import { useGetGeoLocation } from '@/services/places/useGetGeoLocation';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import {
  selectApiClientsReady,
  selectEnvironment,
  selectLanguage,
  selectLanguageResolved,
} from '@/store/slices/appSlice';

import { getContentQueries } from './contentQueries';
import { useDeepLinkConfigPrefetch } from './useDeepLinkConfigPrefetch';
import { useMemberPrefetch } from './useMemberPrefetch';

const lifetime = {
  staleTime: 5 * 60_000,
  gcTime: 10 * 60_000,
  retry: 1,
  retryDelay: 1000,
  /** Without a network a request must fail, not wait: what waits would keep the guest out of the app. */
  networkMode: 'always',
  refetchOnReconnect: true,
} as const;

/** A content host that takes longer is not waited for: what it sends appears when it comes. */
const LONGEST_WAIT_MS = 5000;

/**
 * Fetches what the first screens show, and tells when the tabs may open. Nearly everything has a built-in copy to begin
 * with; only the travel-bundle tabs must have come, from the last run or the network, or have failed to.
 */
export function usePrefetch(): boolean {
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const environment = useAppSelector(selectEnvironment);
  const language = useAppSelector(selectLanguage);
  const segment = useAuthState().isAuthenticated
    ? AUTHENTICATED_DEALS_USER_SEGMENT
    : UNAUTHENTICATED_DEALS_USER_SEGMENT;

  useQueries({
    queries: getContentQueries({ environment, language, segment }).map((query) => ({
      ...lifetime,
      enabled: areClientsReady,
      notifyOnChangeProps: [], // nothing here is read
      ...query,
    })),
  });
  useDeepLinkConfigPrefetch();
  useMemberPrefetch();
  useGetGeoLocation();

  const bundleLanguage = language.toLowerCase();
  const { isPending } = useQuery({
    ...lifetime,
    queryKey: [QueryKeys.GET_TRAVEL_BUNDLE_TABS, bundleLanguage],
    queryFn: () => contentService.getTravelBundleTabs(bundleLanguage),
    enabled: areClientsReady,
  });

  const isLanguageResolved = useAppSelector(selectLanguageResolved);
  const { isLoaded, isSettled } = useAemLanguageOptions();
  const hasNoLanguageList = isSettled && !isLoaded; // the guest then starts in English
  const hasWaited = useHasPassed(LONGEST_WAIT_MS);
  return hasWaited || (!isPending && (isLanguageResolved || hasNoLanguageList));
}

function useHasPassed(milliseconds: number): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds]);
  return hasPassed;
}
