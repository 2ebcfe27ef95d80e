/*
 * Fetches the screen and the partner deals as one query, then merges them with built-in texts into
 * what the page shows. The query depends on language and user segment, counts as fresh for five
 * minutes and is not collected from the cache when unused. Parsing happens after the cache, at
 * render, so the cache holds the raw answers and the built-in texts follow the current language.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAuthState } from '@/auth/useAuthState';
import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { contentService } from '@/content/contentService';
import { type DealsUserSegment, getDealsUserSegment } from '@/content/deals/segments';
import { expectDeals } from '@/content/fetchers/offers';
import type { HeroCarouselContentItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { findDiscoverPlacesContainer, mapDiscoverPlacesToCarouselItems } from '../../shared/blocks/discoverPlaces';
import { findCard, findContainer, getScreenItems } from '../../shared/blocks/screenItems';
import { type EarnOption, parseEarnDealsOptions, parseMoreWaysEarnOptions } from './earnOptions';

const MINUTE_MS = 60_000;

export interface EarnPointsContent {
  /**
   * The same text as headline once editors' content is parsed; the two differ just in the built-in
   * content.
   */
  navTitle: string;
  headline: string;
  subtext: string;
  /** A path on the content host, or a built-in picture. */
  heroImage: string | number;
  /** Empty when editors gave none. */
  earnOptionsSectionTitle: string;
  earnOptions: EarnOption[];
  discoverPlaces: HeroCarouselContentItem[];
}

/** Both answers or none: half of the page would look as if the rest were gone. */
export const getEarnPointsContentQuery = (language: string, segment: DealsUserSegment) =>
  queryOptions({
    queryKey: [QueryKeys.GET_EARN_POINTS_CONTENT, language, segment],
    queryFn: async () => {
      // The requests run side by side, and the first to fail rejects the pair, so a retry asks for
      // both again.
      const [screen, deals] = await Promise.all([
        contentService.getAboutZREarnContent(language),
        contentService.getEarnDealsContent(language, segment),
      ]);
      // An error thrown by expectDeals fails the query like a failed request, and so is retried
      // too.
      return { screen, deals: expectDeals(deals) };
    },
    staleTime: 5 * MINUTE_MS,
    gcTime: Number.POSITIVE_INFINITY,
    retry: 3,
    // Failures count from 0, so the three retries wait 1, 2 and 4 seconds. The 30-second cap would
    // first matter at a count of 5, where the formula gives 32.
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, 30_000),
  });

/** The built-in texts and picture take the place of what editors left out. */
export function parseEarnPointsContent(
  { screen, deals }: { screen: unknown; deals: unknown },
  builtIn: EarnPointsContent,
  contentHost: string,
): EarnPointsContent {
  const items = getScreenItems(screen, 'aboutZREarn');
  const header = findCard(items, 'header');
  const moreWays = findContainer(items, 'moreWays');
  const dealOptions = parseEarnDealsOptions(deals);
  // The || also replaces a title of nothing but spaces, which trim has made empty.
  const headline = header?.title?.plaintext?.trim() || builtIn.headline;
  // Deals and cards are not mixed: a single deal is enough to leave out the cards of moreWays. The
  // section title is taken from moreWays in either case, and stays empty without it because there
  // is no built-in one.
  return {
    navTitle: headline,
    headline,
    subtext: cardDescriptionToPlainText(header?.description) || builtIn.subtext,
    heroImage: header?.image?._dynamicUrl || builtIn.heroImage,
    earnOptionsSectionTitle: moreWays?.title?.plaintext?.trim() ?? '',
    earnOptions: dealOptions.length > 0 ? dealOptions : parseMoreWaysEarnOptions(moreWays),
    discoverPlaces: mapDiscoverPlacesToCarouselItems(findDiscoverPlacesContainer(items), contentHost),
  };
}

/** What the page says. There is always something: until editors' texts have come, the built-in ones. */
export function useGetEarnPointsContent() {
  const { t } = useLocale();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  const segment = getDealsUserSegment(useAuthState().isAuthenticated);
  // Language and segment are part of the key, so a change of either reads another cache entry
  // instead of showing texts meant for someone else.
  const { data, isLoading, error } = useQuery(getEarnPointsContentQuery(useAppSelector(selectLanguage), segment));
  // The lists are empty because the app has no options or places of its own to offer here.
  const builtIn: EarnPointsContent = {
    navTitle: t('earnPoints.navTitle'),
    headline: t('earnPoints.headline'),
    subtext: t('earnPoints.subtext'),
    heroImage: staticImages.secondaryHero,
    earnOptionsSectionTitle: '',
    earnOptions: [],
    discoverPlaces: [],
  };
  // Data from an earlier success is still parsed when a refetch fails, so error can come together
  // with editors' texts. The content is a new object at each render; an effect that depends on it
  // would run each time.
  return { data: data ? parseEarnPointsContent(data, builtIn, aemEndpoint) : builtIn, isLoading, error };
}
