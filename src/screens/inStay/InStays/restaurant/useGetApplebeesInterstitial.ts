/*
 * Supplies the offer's texts for the current language and the given hotel address. The query
 * caches the editors' raw answer, and transformApplebeesInterstitial turns its first item into
 * plain text on each render. Without such an item the app's own translations are used, so callers
 * get texts at once and handle no loading or error state.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import { toPlainText } from '@/content/markup/toPlainText';
import { asRecords, asText, getIn } from '@/content/records';
import type { ApplebeesInterstitialContent as ContentAnswer, ApplebeesInterstitialItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

const MINUTE_MS = 60_000;

export interface ApplebeesInterstitialContent {
  title: string;
  subtitle: string;
  body: string;
  primaryCtaLabel: string;
  secondaryCtaLabel: string;
}

const readPlainText = (value: unknown): string => toPlainText(asText(value) ?? '');

/** Nothing when the editors have written nothing. */
export function transformApplebeesInterstitial(
  answer: ContentAnswer | undefined,
  hotelAddress: string,
): ApplebeesInterstitialContent | null {
  const [item] = asRecords<ApplebeesInterstitialItem>(getIn(answer, 'data', 'applebeesInterstitial', 'items'));
  if (!item) return null;
  // Markup is removed before the address goes in, so the address itself is not treated as markup.
  // The placeholder stands in single quotes and is therefore literal text. Splitting and joining
  // replaces each occurrence and gives signs such as $& in the address no special meaning.
  return {
    title: readPlainText(item.title),
    subtitle: readPlainText(item.subtitle),
    body: readPlainText(getIn(item.body, 'plaintext')).split('${hotelAddress}').join(hotelAddress),
    primaryCtaLabel: readPlainText(item.primaryCta__text),
    secondaryCtaLabel: readPlainText(item.secondaryCta__text),
  };
}

/**
 * The address is no part of the key, because it is filled in after the fetch; one cached answer
 * serves all hotels in a language. An answer counts as fresh for 300,000 ms, and a failed request
 * is repeated once after a second.
 */
const getApplebeesInterstitialQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_APPLEBEES_INTERSTITIAL, language],
    queryFn: () => contentService.getApplebeesInterstitial(language),
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 1,
    retryDelay: 1000,
  });

/** What guests read before they order. The app's own words stand in for the editors'. */
export function useGetApplebeesInterstitial(hotelAddress: string): ApplebeesInterstitialContent {
  const { t } = useLocale();
  const { data } = useQuery(getApplebeesInterstitialQuery(useAppSelector(selectLanguage).toLowerCase()));
  const write = (name: string) => t(`stays.inStays.applebeesInterstitial.${name}`, { hotelAddress });
  const own = {
    title: write('title'),
    subtitle: write('subtitle'),
    body: write('body'),
    primaryCtaLabel: write('continueCta'),
    secondaryCtaLabel: write('goBackCta'),
  };
  const written = transformApplebeesInterstitial(data, hotelAddress);
  // A button without a label would leave the guest no way on or back.
  return written
    ? {
        ...written,
        primaryCtaLabel: written.primaryCtaLabel || own.primaryCtaLabel,
        secondaryCtaLabel: written.secondaryCtaLabel || own.secondaryCtaLabel,
      }
    : own;
}
