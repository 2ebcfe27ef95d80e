/*
 * Fetches texts by language in two ways. The mobile labels have no substitute: a failure is logged
 * and thrown on to the caller. The translations run through `loadTranslations` at most twice,
 * first for the asked language and then for English, and a failure there is only warned about
 * before the next source is tried.
 */
import { SupportedLanguages } from '@/services/http/constants';
import { describeFailure } from '@/services/http/logFailure';
import { apiClient } from '@/services/http/registry';

import { getIn, isRecord } from '../records';
import type { Translations } from '../strings/types';
import {
  API_BASE_VERSION,
  checkCode,
  expect,
  getBody,
  getQueryPath,
  type RequestOptions,
  withJsonHeader,
  withLog,
} from './request';

interface LocaleParams {
  locale?: string;
}

/** The labels of a language, either the tree itself or a record that holds it under `labels`. */
export const getMobileLabels = ({ locale = '' }: LocaleParams, options?: RequestOptions): Promise<object> =>
  withLog('Error fetching labels:', async () => {
    // An empty locale skips `checkCode`, whose pattern needs at least one character; the path then
    // ends in `/labels/mobile/`.
    const path = `${API_BASE_VERSION}/labels/mobile/${locale && checkCode(locale)}`;
    const body = await getBody<object>(apiClient, path, options);
    return expect(body, isRecord(body), 'Invalid response format from labels service');
  });

const builtInTranslations: Translations = {
  book: {
    search: {
      destinationPlaceholder: 'Where to next?',
      title: 'Search',
      section: { cities: 'Cities', other: 'Attractions, Airports & More' },
    },
  },
};

const english = SupportedLanguages.EN_US;

const loadTranslations = async (locale: string, wanted: string[], options?: RequestOptions) => {
  // An empty or malformed locale throws here, before a request is sent; the `try` blocks of
  // `getTranslations` turn that into the next fallback.
  const path = getQueryPath('mobile-translations', { lang: locale });
  const body = await getBody(apiClient, path, withJsonHeader(options));
  // The order of `wanted` is the order of preference: when the body holds no record for the asked
  // language but one for English, `found` is English.
  const found = wanted.find((language) => isRecord(getIn(body, language)));
  if (!found) throw new Error('No translations');
  return { found, translations: getIn(body, found) as Translations };
};

/**
 * The web site's short set of texts. Never fails: English stands in, from the platform or built in.
 * The app calls `contentService.getTranslations`.
 */
export const getTranslations = async (
  { locale = '' }: LocaleParams,
  options?: RequestOptions,
): Promise<Translations> => {
  try {
    const { found, translations } = await loadTranslations(locale, [locale, english], options);
    if (found !== locale) console.warn(`🔄 Locale "${locale}" not available, using English fallback`);
    return translations;
  } catch (failure) {
    const text = `🔄 Failed to fetch translations for "${locale}". Using English fallback.`;
    console.warn(text, describeFailure(failure));
  }
  // The first attempt already asked for English alone, so a second request would only repeat it.
  if (locale === english) return builtInTranslations;
  try {
    return (await loadTranslations(english, [english], options)).translations;
  } catch (failure) {
    console.warn('Failed to fetch English fallback translations, using hardcoded fallback', describeFailure(failure));
    return builtInTranslations;
  }
};
