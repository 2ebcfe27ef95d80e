/*
 * Fetches the content of app screens, alerts, the splash screen, the hero carousel and the app
 * configuration, all from persisted queries over one client. They differ in how they treat an
 * unexpected answer: screens, alerts and splash screen fail with the service's own message if it
 * sent one, the carousel settles for an empty list, and the configuration must be a record.
 * Screens and alerts do not log their failures; the other three do.
 */
import { SupportedLanguages } from '@/services/http/constants';
import { apiClient } from '@/services/http/registry';

import { asFilledText, getIn, isRecord } from '../records';
import type { AlertContent, HeroCarouselContentItem, MobileScreenContent, SplashScreenContent } from '../types';
import { expect, getBody, getQueryPath, GRAPHQL_BASE, type RequestOptions, withLog } from './request';

interface LanguageParams {
  language?: string;
}

export const ABOUT_ZR_SCREEN_ID = 'aboutZR';

/**
 * Adds the outer `data` and the inner `items` itself: for "splashScreen" it tests
 * `data.splashScreen.items`. An empty list counts as a list.
 */
const isList = (body: unknown, ...path: string[]) => Array.isArray(getIn(body, 'data', ...path, 'items'));
/**
 * A refused request can still come with a body that explains it, so its `message` is preferred to
 * the fixed text.
 */
const getMessage = (body: unknown, fallback: string) => asFilledText(getIn(body, 'message')) ?? fallback;

export const getMobileScreens = async (
  { id, language }: LanguageParams & { id: string },
  options?: RequestOptions,
): Promise<MobileScreenContent> => {
  // For the id "aboutZR" the path goes on with `;id=aboutZR;lang=…;`, the last semicolon coming
  // from the closing argument.
  const path = getQueryPath('mobile-screens', { id, lang: language || SupportedLanguages.EN_US }, true);
  const body = await getBody<MobileScreenContent>(apiClient, path, options);
  const message = getMessage(body, 'Failed to fetch mobile screen data');
  return expect(body, isList(body, 'mobileScreenGenericContainerList'), message);
};

/** Offered, not called yet. */
export const getAboutZR = (params: LanguageParams, options?: RequestOptions): Promise<MobileScreenContent> =>
  getMobileScreens({ ...params, id: ABOUT_ZR_SCREEN_ID }, options);

export const getHomeSitewideAlerts = async (
  { language, tag }: LanguageParams & { tag: string },
  options?: RequestOptions,
): Promise<AlertContent[]> => {
  // The key has to be called `tag`: `getQueryPath` goes by that name when it allows colons and
  // slashes in the value.
  const path = getQueryPath('mobile-alerts', { lang: language || SupportedLanguages.EN_US, tag }, true);
  const body = await getBody(apiClient, path, options);
  // The cast proves nothing yet; the array test on the next line does, and it lets an empty list
  // through as "no alerts".
  const items = getIn(body, 'data', 'mobileAlertList', 'items') as AlertContent[];
  return expect(items, Array.isArray(items), getMessage(body, 'Failed to fetch home sitewide alerts'));
};

/** The app calls `contentService.getSplashScreen`. */
export const getSplashScreen = ({ language }: LanguageParams, options?: RequestOptions): Promise<SplashScreenContent> =>
  withLog('Error fetching splash screen:', async () => {
    const path = getQueryPath('mobile-splash-screen', { lang: language || SupportedLanguages.EN_US });
    const body = await getBody<SplashScreenContent>(apiClient, path, options);
    return expect(body, isList(body, 'splashScreen'), getMessage(body, 'Failed to fetch splash screen data'));
  });

/** The app calls `contentService.getHeroCarousel`. */
export const getHeroCarousel = (
  { language }: LanguageParams,
  options?: RequestOptions,
): Promise<HeroCarouselContentItem[]> =>
  withLog('Error fetching hero carousel:', async () => {
    const path = getQueryPath('mobile-hero-carousel', { lang: language || SupportedLanguages.EN_US });
    const items = getIn(await getBody(apiClient, path, options), 'data', 'heroCarousel', 'items');
    // A missing list is treated like an empty one, so the promise rejects only when the request
    // itself fails.
    return Array.isArray(items) ? items : [];
  });

/** The app calls `contentService.getAppConfig`. */
export const getMobileAppConfig = (options?: RequestOptions): Promise<Readonly<Record<string, unknown>>> =>
  withLog('Error fetching mobile app config:', async () => {
    // The query takes no parameters, so the path is the bare name. Callers receive the content of
    // `data` without its wrapper.
    const data = getIn(await getBody(apiClient, `${GRAPHQL_BASE}mobile-app-config`, options), 'data');
    if (!isRecord(data)) throw new Error('Invalid response format from mobile app config service');
    return data;
  });
