import { queryOptions, useQuery, type UseQueryResult } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady } from '@/store/slices/appSlice';

import { contentService } from './contentService';
import { aemLocaleKey, DEFAULT_AEM_LOCALE } from './localeCodes';
import type { MobileLanguage } from './types';

export interface LanguageOption {
  /** A content locale, such as "fr-ca". */
  value: string;
  label: string;
}

/** What can be chosen before or without the platform's list. */
export const BOOTSTRAP_LANGUAGE_OPTIONS: readonly LanguageOption[] = [{ value: DEFAULT_AEM_LOCALE, label: 'English' }];

export const mobileLanguagesQuery = queryOptions({
  queryKey: [QueryKeys.GET_MOBILE_LANGUAGES],
  queryFn: () => contentService.getMobileLanguages(),
  staleTime: 60 * 60_000,
  retry: 1,
  // Without a network the list must fail, not wait: the app's start waits for it.
  networkMode: 'always',
  refetchOnReconnect: true,
});

export const useGetMobileLanguages = (): UseQueryResult<MobileLanguage[]> =>
  useQuery({ ...mobileLanguagesQuery, enabled: useAppSelector(selectApiClientsReady) });

const toOption = ({ enabled, language, languageLabel }: MobileLanguage): LanguageOption[] => {
  const value = enabled && typeof language === 'string' ? language.trim() : '';
  const label = typeof languageLabel === 'string' ? languageLabel.trim() : '';
  return value ? [{ value, label: label || value }] : [];
};

export const toLanguageOptions = (languages: readonly MobileLanguage[]): LanguageOption[] => {
  const byKey = new Map<string, LanguageOption>();
  for (const option of languages.flatMap(toOption)) {
    const key = aemLocaleKey(option.value);
    if (!byKey.has(key)) byKey.set(key, option);
  }
  return [...byKey.values()];
};

/** Settled without being loaded means that the list could not be had: nothing is known of any language then. */
export const useAemLanguageOptions = () => {
  const { data, isError } = useGetMobileLanguages();
  const options = toLanguageOptions(data ?? []);
  const isLoaded = data !== undefined;
  return { options, availableLocales: options.map(({ value }) => value), isLoaded, isSettled: isLoaded || isError };
};
