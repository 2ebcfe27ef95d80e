/*
 * Supplies the redeem page's words, pictures, places and tier tables as one complete object, even
 * while loading or after a failure. The query caches the editors' page for each language with its
 * gaps left open; the hook fills them on every render from translations, a built-in picture and
 * empty lists. Callers can therefore use `data` without checking for undefined.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { contentService } from '@/content/contentService';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { HeroCarouselContentItem, MobileScreenContent } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { findDiscoverPlacesContainer, mapDiscoverPlacesToCarouselItems } from '../../shared/blocks/discoverPlaces';
import { findCard, getScreenItems } from '../../shared/blocks/screenItems';
import {
  EMPTY_REDEEM_ACCORDION_TIERS,
  findRedeemAccordionContainer,
  mapRedeemAccordionTiers,
  type RedeemAccordionTiers,
} from './redeemTiers';

const MINUTE_MS = 60_000;
/**
 * One shared array, so the reference stays the same between renders while there is no page, and
 * hooks that depend on it don't run again.
 */
const noPlaces: readonly HeroCarouselContentItem[] = [];

export interface RedeemPointsContent {
  navTitle: string;
  headline: string;
  subtext: string;
  /** An address, or a built-in picture. */
  heroImage: string | typeof staticImages.secondaryHero;
  discoverPlaces: readonly HeroCarouselContentItem[];
  redeemTiers: RedeemAccordionTiers;
}

/** What editors have written; empty where they have left it to the app. */
function readRedeemPage(answer: MobileScreenContent) {
  const items = getScreenItems(answer, 'aboutZRRedeem');
  const header = findCard(items, 'header');
  // Read straight from the store, because this runs inside the query function, where hooks can't
  // be called.
  const { aemEndpoint } = selectEnvironmentConfig(store.getState());
  return {
    headline: header?.title?.plaintext?.trim(),
    subtext: cardDescriptionToPlainText(header?.description),
    heroImage: resolveAssetUrl(header?.image?._dynamicUrl, aemEndpoint),
    discoverPlaces: mapDiscoverPlacesToCarouselItems(findDiscoverPlacesContainer(items), aemEndpoint),
    redeemTiers: mapRedeemAccordionTiers(findRedeemAccordionContainer(items)),
  };
}

/** A failed refresh leaves what an earlier one has brought. */
const getRedeemPointsContentQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_REDEEM_POINTS_CONTENT, language],
    queryFn: async () => readRedeemPage(await contentService.getAboutZRRedeemContent(language)),
    staleTime: 5 * MINUTE_MS,
    gcTime: Number.POSITIVE_INFINITY,
    retry: 3,
    // The wait doubles from one second: the three retries come after 1000, 2000 and 4000 ms. The
    // cap of 30 seconds would first bite at a failure count of 5, where doubling gives 32,000.
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, 30_000),
  });

/** The words and pictures of the page about redeeming points. The app's own stand in for what is missing. */
export function useGetRedeemPointsContent() {
  const { t } = useLocale();
  const { data: page, isLoading, error } = useQuery(getRedeemPointsContentQuery(useAppSelector(selectLanguage)));
  // `||` also replaces a headline that was blank after trimming, which `??` would let through.
  const headline = page?.headline || t('redeemPoints.headline');
  // Until a page has arrived the bar has a translated title of its own. After that it repeats the
  // headline, even when that headline is itself the translated fallback.
  const data: RedeemPointsContent = {
    navTitle: page ? headline : t('redeemPoints.navTitle'),
    headline,
    subtext: page?.subtext || t('redeemPoints.subtext'),
    heroImage: page?.heroImage ?? staticImages.secondaryHero,
    discoverPlaces: page?.discoverPlaces ?? noPlaces,
    redeemTiers: page?.redeemTiers ?? EMPTY_REDEEM_ACCORDION_TIERS,
  };
  return { data, isLoading, error };
}
