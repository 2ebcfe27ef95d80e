import { isMockEnvironment } from '@/services/environments/environments';
import { apiClient } from '@/services/http/registry';
import { setSurfaceIds, type SurfaceIdEntry } from '@/store/slices/surfaceIdSlice';
import { store } from '@/store/store';

import { type AccountContentItem, mapContentItem } from './accountContent';
import { MOBILE_APP_CONFIG_GRAPHQL_PATH } from './appConfig/address';
import { bundledAppConfig, normalizeToAppConfig } from './appConfig/normalizeAppConfig';
import type { AppConfig } from './appConfig/types';
import { contentServiceWrapper as wrapper } from './contentServiceWrapper';
import { getBody, getQueryPath } from './fetchers/request';
import { DEFAULT_AEM_LOCALE } from './localeCodes';
import { asRecords, getIn } from './records';
import { keepPictured } from './splashPictures';
import type { HeroCarouselContent, SpecialRatesContent, TabNavigationItem } from './types';

/** The paths of a persisted query in the language and in English. */
export const queryBuilder = (name: string, language: string): { url: string; fallbackUrl: string } => ({
  url: getQueryPath(name, { lang: language }),
  fallbackUrl: getQueryPath(name, { lang: DEFAULT_AEM_LOCALE }),
});

const NO_ANSWER = 'Network response was not ok';

const loadTabs = async (language: string): Promise<TabNavigationItem[]> => {
  const body = await wrapper.getTabNavigation(language);
  if (!body) throw new Error(NO_ANSWER);
  const tabNavigation = getIn(body, 'data', 'tabNavigation');
  if (!tabNavigation) throw new Error('The answer holds no tabs');
  const items = asRecords<TabNavigationItem>(getIn(tabNavigation, 'items'));
  const areHidden = items.length > 0 && items.every(({ visible }: Partial<TabNavigationItem>) => visible === false);
  if (areHidden) throw new Error('The answer hides all tabs');
  return items;
};

/**
 * The address names the configuration's cache entry and, for the local company, a host that has nothing to do with it:
 * there the request goes to the client's own host.
 */
const getRequestAddress = (address: string): string => {
  const isLocalCompany = isMockEnvironment(store.getState().app.environment);
  return isLocalCompany ? address.slice(address.indexOf(MOBILE_APP_CONFIG_GRAPHQL_PATH)) : address;
};

/**
 * All content that the app reads. An operation gives the content or fails: a built-in text or setting never comes as an
 * answer, so that it can't take the place of good content that the query cache still holds.
 */
export const contentService = {
  ...wrapper,

  async getHeroCarousel(language = DEFAULT_AEM_LOCALE): Promise<HeroCarouselContent> {
    return keepPictured((await wrapper.getHeroCarousel(language)).data.heroCarousel);
  },

  async getAppConfig(address: string): Promise<AppConfig> {
    const nonce = Math.floor(Math.random() * 1_000_000); // keeps caches on the way from answering
    const config = normalizeToAppConfig(await getBody(apiClient, `${getRequestAddress(address)}?nonce=${nonce}`));
    if (config !== bundledAppConfig) return config;
    console.warn('Could not parse App Config');
    throw new Error('The answer holds no configuration');
  },

  /** English stands in for a language without tabs, never for a failed request. */
  async getTabBarsLabels(language: string): Promise<TabNavigationItem[]> {
    const items = await loadTabs(language);
    return items.length > 0 ? items : loadTabs(DEFAULT_AEM_LOCALE);
  },

  async getSpecialRates(language: string): Promise<SpecialRatesContent> {
    const { url, fallbackUrl } = queryBuilder('special-rates', language);
    const rates = (await getBody<SpecialRatesContent>(apiClient, url)) || (await getBody(apiClient, fallbackUrl));
    if (!rates) throw new Error(NO_ANSWER);
    return rates;
  },

  async getMobileSurfaceIds(): Promise<Record<string, SurfaceIdEntry>> {
    const surfaceIds = await wrapper.getMobileSurfaceIds();
    store.dispatch(setSurfaceIds(surfaceIds));
    return surfaceIds;
  },

  async getAccountScreenContent(language?: string): Promise<{ items: AccountContentItem[] }> {
    const { data } = await wrapper.getAccountScreenContent(language);
    const screen = data.mobileScreenGenericContainerList.items.find(({ id }) => id === 'accountScreen');
    return { items: (screen?.items ?? []).flatMap((item) => mapContentItem(item) ?? []) };
  },
};
