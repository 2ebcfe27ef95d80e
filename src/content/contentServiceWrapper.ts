/*
 * Knows for each kind of content the client, the path and the form of the language that fetch it,
 * and reshapes some of the answers. Many operations hand `chooseContent` a canned source and a
 * live one to pick from; the others go straight to their request. `getQueryPath` and `checkCode`
 * refuse unusable codes while the path is built, before anything is sent. `contentService` spreads
 * this object and replaces some operations with stricter ones that call the originals here, so a
 * changed answer shape has to suit both.
 */
import { prefetchImages } from '@/platform/imageCache/imageCache';
import { chooseContent } from '@/services/chooseContent';
import { isMockEnvironment } from '@/services/environments/environments';
import { describeFailure } from '@/services/http/logFailure';
import { apiClient, dataApiClient } from '@/services/http/registry';
import type { SurfaceIdEntry } from '@/store/slices/surfaceIdSlice';
import { store } from '@/store/store';

import { type HomepageAlert, transformAEMAlertResponse } from './alerts/transformAlerts';
import { LEGAL_COPY_TAG_APP_TERMS } from './constants';
import { AUTHENTICATED_DEALS_USER_SEGMENT } from './deals/segments';
import { parseZrCorviaSubscriptionAmount, ZR_CORVIA_SUBSCRIPTION_AMOUNT_PATH } from './deals/subscriptionAmount';
import { getMobileLabels } from './fetchers/labels';
import { getEnrollmentPerks, getMockMembershipPerks } from './fetchers/offers';
import { API_BASE_VERSION, checkCode, getBody, getQueryPath, GRAPHQL_BASE, withLog } from './fetchers/request';
import { ABOUT_ZR_SCREEN_ID, getHomeSitewideAlerts, getMobileScreens } from './fetchers/screens';
import { resolveAssetUrl } from './images/imageAddresses';
import { DEFAULT_AEM_LOCALE, sanitizeAemLocale } from './localeCodes';
import { toPlainText } from './markup/toPlainText';
import { asFilledText, asRecords, getIn, isRecord } from './records';
import { getSplashScreenImageUrl, isSplashItemUnauthenticated, keepPictured } from './splashPictures';
import { bundledTranslations } from './strings/bundledTranslations';
import type { Translations } from './strings/types';
import type {
  ApplebeesInterstitialContent,
  CardOfferMappingsContent,
  ContentImage,
  DealsContent,
  EnhanceYourStayContent,
  HeroCarouselContent,
  LegalCopyContent,
  MembershipPerk,
  MobileLanguage,
  MobileScreenContent,
  OurBrandsHeroContent,
  PerkContent,
  SearchFiltersContent,
  SplashScreenContent,
  SurfaceIdContent,
  TabNavigationItem,
  TravelBundleContent,
} from './types';

export interface OurBrandsHeroItem {
  tab: string;
  title: string;
  description: string;
  /**
   * An empty string when the content names no picture.
   */
  backgroundImageUrl: string;
}

/** Content servlets live on the web host, whichever client carries the request. */
const getAemServletBaseUrl = (): string => store.getState().app.environmentConfig.endpoint;
/**
 * A function, not a constant: the host is read from the store for each request, so a change of
 * environment takes effect with the next one.
 */
const onServletHost = () => ({ baseURL: getAemServletBaseUrl() });

/**
 * `_dmS7Url` is preferred and `path` stands in for it. Without either the result is an empty
 * string, so callers need no null check but have to expect an address that leads nowhere.
 */
const getImageAddress = (image?: ContentImage | null) =>
  asFilledText(image?._dmS7Url) ?? asFilledText(image?.path) ?? '';

/**
 * The last argument closes the path with a semicolon: page 'earn' and user 'x' give
 * 'deals;lang=en-us;page=earn;user=x;'. A refused code throws here at once, not through the
 * promise, so the callers are `async` to turn that into a rejection.
 */
const getDeals = (page: string, language: string, user: string): Promise<DealsContent> =>
  getBody(apiClient, getQueryPath('deals', { lang: language.toLowerCase(), page, user }, true));

/**
 * The language goes on as it was given: 'en-US' stays 'en-US', unlike in `getHomeScreen`.
 */
const getScreen = (id: string, language = DEFAULT_AEM_LOCALE) => getMobileScreens({ id, language });

/** Guests see their picture the moment the app opens, so it is fetched with the content that names it. */
const prefetchGuestSplash = async (content: SplashScreenContent): Promise<void> => {
  const { items } = content.data.splashScreen;
  const guestItem = items.find(isSplashItemUnauthenticated);
  const address = guestItem && getSplashScreenImageUrl(guestItem);
  // Waited for, so the content isn't handed over before the picture has arrived or failed. A
  // failed picture is ignored, because the content is still good without it.
  if (address) await prefetchImages([address]).catch(() => false);
};

/** Some answers hold the labels, others are them. */
const getLiveTranslations = async (language: string): Promise<Translations> => {
  const body = await getMobileLabels({ locale: sanitizeAemLocale(language) }, onServletHost());
  // `{ labels: { common: … } }` gives the inner object, and a body without `labels` is taken as it
  // is. With `labels: null` the body itself is taken too, and then fails the check below.
  const labels = getIn(body, 'labels') ?? body;
  // A maintenance message can also be an object, so the answer needs at least one group that the
  // bundled translations have. One is enough, so groups may still be missing from the labels that
  // are returned.
  const hasKnownGroup = Object.keys(bundledTranslations).some((group) => isRecord(getIn(labels, group)));
  if (!hasKnownGroup) throw new Error('No labels in this language');
  return labels as Translations;
};

/**
 * Fields that are missing become empty strings, and the description loses its markup, so a perk
 * can be shown as plain text.
 */
const toPerk = ({ icon, title, description }: PerkContent): MembershipPerk => ({
  image: getImageAddress(icon),
  title: title ?? '',
  description: toPlainText(description?.html ?? ''),
});

const mapSurfaceIds = (answer: unknown): Record<string, SurfaceIdEntry> => {
  const items = asRecords<SurfaceIdContent>(getIn(answer, 'data', 'mobileSurfaceIdList', 'items'));
  // The key is the end of the path: '/content/dam/ajo/cart/home/card' becomes 'cart/home/card',
  // which is journey, screen and component. Everything before that is ignored, so entries from
  // different folders can meet under one key.
  const entries = items.map(({ _path, surfaceId, componentId }) => [
    _path.split('/').slice(-3).join('/'),
    { _path, surfaceId, componentId: componentId ?? null },
  ]);
  // For a key that occurs twice the later entry wins.
  return Object.fromEntries(entries);
};

/**
 * Where each kind of content is read. Nothing is kept: every call asks the environment that is selected at that moment.
 * Screens use `contentService`.
 */
export const contentServiceWrapper = {
  getAemServletBaseUrl,
  mapSurfaceIds,

  /** An empty list would say that the user's language is gone, so it counts as a failure. */
  getMobileLanguages: (): Promise<MobileLanguage[]> =>
    withLog('Failed to fetch mobile languages from AEM:', async () => {
      // The base address given here overrides that of `dataApiClient`, which would otherwise ask
      // its own host.
      const body = await getBody(dataApiClient, `${API_BASE_VERSION}/languages/mobile`, onServletHost());
      const languages = asRecords<MobileLanguage>(body);
      if (languages.length === 0) throw new Error('No languages');
      return languages;
    }),

  // No base address is passed, so this goes to the host of `dataApiClient`. In prod that is the
  // publish host, not the web host that the servlets use.
  getTravelBundleTabs: async (language = DEFAULT_AEM_LOCALE): Promise<TravelBundleContent> =>
    chooseContent(
      'mockTravelBundleTabs',
      (canned) => canned.getTravelBundleTabs(),
      () => getBody(dataApiClient, getQueryPath('travel-bundle', { lang: language.toLowerCase() }, true)),
    ),

  getApplebeesInterstitial: async (language = DEFAULT_AEM_LOCALE): Promise<ApplebeesInterstitialContent> =>
    chooseContent(
      'mockApplebeesInterstitial',
      (canned) => canned.getApplebeesInterstitial(),
      () => getBody(apiClient, getQueryPath('applebees-interstitial', { lang: language.toLowerCase() }, true)),
    ),

  getEnhanceYourStay: async (language = DEFAULT_AEM_LOCALE): Promise<EnhanceYourStayContent> =>
    chooseContent(
      'mockEnhanceYourStay',
      (canned) => canned.getEnhanceYourStay(),
      () => {
        // The language becomes a segment of the path, so it is checked after lower-casing: 'EN-US'
        // ends up as '/enhance-your-stay/en-us'.
        const path = `${API_BASE_VERSION}/enhance-your-stay/${checkCode(language.toLowerCase())}`;
        return getBody(dataApiClient, path, onServletHost());
      },
    ),

  // Gives the answer as it came, with its `data` wrapper. `contentService` unwraps it and leaves
  // out what has no picture.
  getHeroCarousel: async (language = DEFAULT_AEM_LOCALE): Promise<{ data: { heroCarousel: HeroCarouselContent } }> =>
    chooseContent(
      'mockHeroCarousel',
      (canned) => canned.getHeroCarousel(),
      () => getBody(apiClient, getQueryPath('mobile-hero-carousel', { lang: language })),
    ),

  getSplashScreen: async (language = DEFAULT_AEM_LOCALE): Promise<SplashScreenContent> =>
    chooseContent(
      'mockSplashScreen',
      (canned) => canned.getSplashScreen(),
      async () => {
        const path = getQueryPath('mobile-splash-screen', { lang: language });
        const { data } = await getBody<SplashScreenContent>(apiClient, path);
        // Filtered before the guest's item is looked up, so the prefetch works on the same items
        // that the caller gets.
        const content = { data: { splashScreen: keepPictured(data.splashScreen) } };
        await prefetchGuestSplash(content);
        return content;
      },
    ),

  // An empty or fully hidden list passes through here. `contentService.getTabBarsLabels` judges it
  // and falls back to English.
  getTabNavigation: async (
    language = DEFAULT_AEM_LOCALE,
  ): Promise<{ data: { tabNavigation: { items: TabNavigationItem[] } } }> =>
    chooseContent(
      'mockTabNavigation',
      (canned) => canned.getTabNavigation(),
      () => getBody(apiClient, getQueryPath('mobile-labels', { lang: language })),
    ),

  // The canned source gets the language too, unlike the others here, because its texts depend on
  // it.
  getTranslations: async (language = DEFAULT_AEM_LOCALE): Promise<Translations> =>
    chooseContent<Translations>(
      'mockTranslations',
      (canned) => canned.getTranslations(language),
      () => getLiveTranslations(language),
    ),

  getLegalCopy: async (language = DEFAULT_AEM_LOCALE, tag = LEGAL_COPY_TAG_APP_TERMS): Promise<LegalCopyContent> =>
    getBody(apiClient, getQueryPath('legal-copy', { lang: language, tag })),

  /** Offered, not called yet. */
  async getMembershipPerks(language = DEFAULT_AEM_LOCALE): Promise<{ perks: MembershipPerk[] }> {
    if (isMockEnvironment(store.getState().app.environment)) return getMockMembershipPerks(language);
    try {
      // No perks at all gives an empty list. The mapping lies inside the `try`, so an entry that
      // can't be mapped leads to the mock perks, just as a failed request does.
      return { perks: ((await getEnrollmentPerks({ language })) ?? []).map(toPerk) };
    } catch (failure) {
      console.warn('Failed to fetch membership perks from shared, falling back to mock:', describeFailure(failure));
      return getMockMembershipPerks(language);
    }
  },

  // Only reads and maps. Storing the ids is left to `contentService.getMobileSurfaceIds`, so a
  // direct call leaves the store as it was.
  getMobileSurfaceIds: (): Promise<Record<string, SurfaceIdEntry>> =>
    withLog('Failed to fetch the surface ids:', async () =>
      mapSurfaceIds(await getBody(apiClient, `${GRAPHQL_BASE}mobile-surface-ids`)),
    ),

  // Asks the same query as `getScreen`, but with the language in lower case: 'en-US' gives
  // 'mobile-screens;id=home;lang=en-us;'.
  getHomeScreen: async (language = DEFAULT_AEM_LOCALE): Promise<MobileScreenContent> =>
    chooseContent(
      'mockHomeScreen',
      (canned) => canned.getHomeScreen(),
      () => getBody(apiClient, getQueryPath('mobile-screens', { id: 'home', lang: language.toLowerCase() }, true)),
    ),

  getCreditCardOfferMappings: async (language = DEFAULT_AEM_LOCALE): Promise<CardOfferMappingsContent> =>
    getBody(apiClient, getQueryPath('credit-card-offer-mappings', { lang: language.toLowerCase() })),

  // The default segment applies only when the argument is left out or undefined. Deals for other
  // users have to be asked for by name.
  getOffersDealsContent: async (
    language = DEFAULT_AEM_LOCALE,
    segment: string = AUTHENTICATED_DEALS_USER_SEGMENT,
  ): Promise<DealsContent> =>
    chooseContent(
      'mockOffersDeals',
      (canned) => canned.getOffersDealsContent(),
      () => getDeals('offers', language, segment),
    ),

  // `async` matters although nothing is awaited: without it a refused language or segment would
  // throw at the caller instead of rejecting.
  getRedeemDealsContent: async (
    language = DEFAULT_AEM_LOCALE,
    segment: string = AUTHENTICATED_DEALS_USER_SEGMENT,
  ): Promise<DealsContent> => getDeals('redeem', language, segment),

  getEarnDealsContent: async (
    language = DEFAULT_AEM_LOCALE,
    segment: string = AUTHENTICATED_DEALS_USER_SEGMENT,
  ): Promise<DealsContent> => getDeals('earn', language, segment),

  /** Offered, not called yet. */
  getMobileScreenContent: (id: string, language?: string): Promise<MobileScreenContent> => getScreen(id, language),
  // This and the operations below differ only in the id of the screen. `contentService` picks
  // 'accountScreen' out of the answer by the same id, so the two have to change together.
  getAccountScreenContent: (language?: string): Promise<MobileScreenContent> => getScreen('accountScreen', language),
  getAboutZRContent: (language?: string): Promise<MobileScreenContent> => getScreen(ABOUT_ZR_SCREEN_ID, language),
  getAboutZREarnContent: (language?: string): Promise<MobileScreenContent> => getScreen('aboutZREarn', language),
  getAboutZRLevelsContent: (language?: string): Promise<MobileScreenContent> => getScreen('aboutZRLevels', language),
  getAboutZRRedeemContent: (language?: string): Promise<MobileScreenContent> => getScreen('aboutZRRedeem', language),

  async getOurBrandsHero(language = DEFAULT_AEM_LOCALE): Promise<{ items: OurBrandsHeroItem[] }> {
    const path = getQueryPath('mobile-our-brands-hero', { lang: language.toLowerCase() }, true);
    // Read step by step with `getIn`, since the shape of the answer isn't checked beforehand.
    const items = getIn(await getBody(apiClient, path), 'data', 'ourBrandsHero', 'items');
    return {
      items: asRecords<OurBrandsHeroContent>(items).map(({ tab, title, description, backgroundImage }) => ({
        tab,
        title,
        description,
        backgroundImageUrl: getImageAddress(backgroundImage),
      })),
    };
  },

  // The empty lists come first and the answer is spread over them, so a missing 'amenities'
  // becomes [], while a key that is present wins, even with null. The locale is checked but keeps
  // its case.
  getSearchFilters: async (locale: string): Promise<SearchFiltersContent> =>
    chooseContent(
      'mockSearchFilters',
      (canned) => canned.getSearchFilters(),
      async () => ({
        amenities: [],
        'distance-options': [],
        'hotel-brands': [],
        ...(await getBody<Partial<SearchFiltersContent>>(
          apiClient,
          `${API_BASE_VERSION}/search/filters/${checkCode(locale)}`,
        )),
      }),
    ),

  async getZrCorviaSubscriptionAmount(): Promise<number> {
    // Typed as unknown because the canned answer goes through the same parser as the live one.
    const answer = await chooseContent<unknown>(
      'mockZrCorviaSubscriptionAmount',
      (canned) => canned.getZrCorviaSubscriptionAmount(),
      () => getBody(apiClient, ZR_CORVIA_SUBSCRIPTION_AMOUNT_PATH),
    );
    const amount = parseZrCorviaSubscriptionAmount(answer);
    // Compared with null, so that an amount of 0 would still count as a price.
    if (amount === null) throw new Error('The answer holds no price');
    return amount;
  },

  /** An outage that fails this very request must not take its own notice away. */
  getHomepageAlerts: (language = DEFAULT_AEM_LOCALE): Promise<{ alerts: HomepageAlert[] }> =>
    withLog('Error fetching Homepage Alerts:', async () => {
      const items = await getHomeSitewideAlerts({ language: sanitizeAemLocale(language), tag: 'sitewide' });
      // `getHomeSitewideAlerts` gives the bare items, so they are wrapped again in the shape that
      // the transformer reads.
      return transformAEMAlertResponse({ data: { homeSitewideAlertDataList: { items } } });
    }),
};

/** The absolute address of a picture that a deal names; null before the HTTP clients exist. */
export const resolveOffersDealsDamUri = (path?: string | null): string | null => {
  try {
    const { baseURL } = apiClient.getHttpInstance().defaults;
    // A missing base address, a blank path and an address that can't be resolved all end as null,
    // never as an empty string.
    return (baseURL && resolveAssetUrl(path, baseURL)) || null;
  } catch {
    return null;
  }
};
