import { buildMobileAppConfigQueryUrl } from '@/content/appConfig/address';
import { contentService } from '@/content/contentService';
import type { DealsUserSegment } from '@/content/deals/segments';
import { getTabBarsLabelsQuery } from '@/app/TabNavigator/useGetTabBarsLabels';
import { QueryKeys } from '@/store/queryKeys';

interface Inputs {
  environment: string;
  language: string;
  segment: DealsUserSegment;
}

/** The content that the first screens show. Their own hooks read it from the cache under the same keys. */
export function getContentQueries({ environment, language, segment }: Inputs) {
  const address = buildMobileAppConfigQueryUrl(environment, language);
  return [
    { queryKey: [QueryKeys.GET_APP_CONFIG, address], queryFn: () => contentService.getAppConfig(address) },
    { queryKey: [QueryKeys.GET_SPLASH_SCREEN, language], queryFn: () => contentService.getSplashScreen(language) },
    {
      queryKey: [QueryKeys.GET_TRANSLATIONS, language],
      queryFn: () => contentService.getTranslations(language),
      refetchOnMount: 'always' as const,
      refetchOnReconnect: 'always' as const,
    },
    getTabBarsLabelsQuery(language),
    {
      queryKey: [QueryKeys.GET_HERO_CAROUSEL, language],
      queryFn: () => contentService.getHeroCarousel(language),
      refetchOnMount: false,
    },
    { queryKey: [QueryKeys.GET_SPECIAL_RATES, language], queryFn: () => contentService.getSpecialRates(language) },
    {
      queryKey: [QueryKeys.GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT],
      queryFn: () => contentService.getZrCorviaSubscriptionAmount(),
    },
    { queryKey: [QueryKeys.GET_MOBILE_SURFACE_IDS], queryFn: () => contentService.getMobileSurfaceIds() },
    {
      queryKey: [QueryKeys.GET_ACCOUNT_SCREEN_CONTENT, language],
      queryFn: () => contentService.getAccountScreenContent(language),
    },
    {
      queryKey: [QueryKeys.GET_OFFERS_DEALS_CONTENT, language, segment],
      queryFn: () => contentService.getOffersDealsContent(language, segment),
    },
  ];
}
