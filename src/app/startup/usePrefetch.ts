import { useQueries, useQuery } from '@tanstack/react-query';

import { getTabBarsLabelsQuery } from '@/app/TabNavigator/useGetTabBarsLabels';
import { useAuthState } from '@/auth/useAuthState';
import { getAppConfigQuery } from '@/content/appConfig/useGetAppConfig';
import * as content from '@/content/contentQueries';
import { useHasPassed } from '@/content/dates/useHasPassed';
import { getDealsUserSegment } from '@/content/deals/segments';
import { useAemLanguageOptions } from '@/content/languageOptions';
import { getCreditCardOfferMappingsQuery } from '@/content/offers/useGetCreditCardOfferMappings';
import { getTranslationsQuery } from '@/content/strings/useGetTranslation';
import { deepLinkConfigQuery } from '@/deeplinks/configuration/getDeepLinkConfig';
import { useGetGeoLocation } from '@/services/places/useGetGeoLocation';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import {
  selectApiClientsReady,
  selectEnvironment,
  selectLanguage,
  selectLanguageResolved,
} from '@/store/slices/appSlice';

import { useMemberPrefetch } from './useMemberPrefetch';

const lifetime = {
  staleTime: 5 * 60_000,
  gcTime: 10 * 60_000,
  retry: 1,
  retryDelay: 1000,
  ...failOffline, // what waits would keep the guest out of the app
} as const;

/** New at every start, however fresh the kept copy is. */
const isAlwaysNew = { refetchOnMount: 'always', refetchOnReconnect: 'always' } as const;

/** A content host that takes longer is not waited for: what it sends appears when it comes. */
const LONGEST_WAIT_MS = 5000;

/** The content that the first screens show, and what links are read by. */
function useContentPrefetch(language: string) {
  const environment = useAppSelector(selectEnvironment);
  const segment = getDealsUserSegment(useAuthState().isAuthenticated);
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const queries = [
    { ...getAppConfigQuery(environment, language), ...lifetime },
    { ...content.getSplashScreenQuery(language), ...lifetime },
    { ...getTranslationsQuery(language), ...lifetime, ...isAlwaysNew },
    { ...getTabBarsLabelsQuery(language), ...lifetime },
    { ...content.getHeroCarouselQuery(language), ...lifetime },
    { ...content.getSpecialRatesQuery(language), ...lifetime },
    { ...getCreditCardOfferMappingsQuery(language), ...lifetime },
    { ...content.zrCorviaSubscriptionAmountQuery, ...lifetime },
    { ...content.mobileSurfaceIdsQuery, ...lifetime },
    { ...content.getAccountScreenContentQuery(language), ...lifetime },
    { ...content.getOffersDealsContentQuery(language, segment), ...lifetime },
    { ...deepLinkConfigQuery, ...isAlwaysNew },
  ].map((query) => ({ ...query, notifyOnChangeProps: [] })); // nothing here is read
  // A query that is only switched on later would not be asked anew: "always" counts when it begins to be watched.
  useQueries({ queries: areClientsReady ? queries : [] });
}

/**
 * Fetches what the first screens show, and tells when the tabs may open. Nearly everything has a built-in copy to begin
 * with; only the travel-bundle tabs must have come, from the last run or the network, or have failed to.
 */
export function usePrefetch(): boolean {
  const language = useAppSelector(selectLanguage);
  useContentPrefetch(language);
  useMemberPrefetch();
  useGetGeoLocation();
  const { isPending } = useQuery({
    ...content.getTravelBundleTabsQuery(language),
    ...lifetime,
    enabled: useAppSelector(selectApiClientsReady),
  });

  const isLanguageResolved = useAppSelector(selectLanguageResolved);
  const { isLoaded, isSettled } = useAemLanguageOptions();
  const hasNoLanguageList = isSettled && !isLoaded; // the guest then starts in English
  const hasWaited = useHasPassed(LONGEST_WAIT_MS);
  return hasWaited || (!isPending && (isLanguageResolved || hasNoLanguageList));
}
