/*
 * Joins the token values in the store with the language and hands components a function that fills
 * texts. Profile dates are stored in one fixed form and rewritten here for the current language,
 * so a change of language needs no new profile. The actual replacing is left to `replaceTokens`.
 */
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import {
  selectAcceleratorTokenData,
  selectMemberServicesTelephone,
  selectProfileTokenData,
  selectPromotionEndDates,
} from '@/store/slices/loyaltySlice';

import { isValid } from '../dates/compareDates';
import { getDateFormatForLocale } from '../dates/dateFormats';
import { parseDate } from '../dates/parseDate';
import { formatDate } from '../dates/writeDates';
import { type PromotionEndDates, replaceTokens, type TokenData } from './replaceTokens';

/**
 * These names must equal the keys in the profile's token data. A date that isn't listed keeps its
 * stored form.
 */
const bakedDates = ['allPointsExpirationDate', 'nextLevelExpirationDate', 'accountExpirationDate'] as const;

/** The member's dates as the language writes them; they are stored month first. */
export const bakeFormattedDates = (profileTokenData: TokenData, locale: string): Record<string, string> => {
  const pattern = getDateFormatForLocale(locale, 'simpleLong');
  const baked = bakedDates.flatMap((name) => {
    const text = profileTokenData[name];
    // No entry rather than an empty one, so that the result overrides just the dates that exist.
    if (!text) return [];
    const date = parseDate(text);
    // Text that can't be read as a date is passed on as it is.
    return [[name, isValid(date) ? formatDate(date, pattern, locale) : text]];
  });
  return Object.fromEntries(baked) as Record<string, string>;
};

export const usePromotionEndDates = (): PromotionEndDates => useAppSelector(selectPromotionEndDates);

export const useTokenData = (): TokenData => {
  const profile = useAppSelector(selectProfileTokenData);
  const accelerator = useAppSelector(selectAcceleratorTokenData);
  const locale = useAppSelector(selectLanguage);
  const memberServicesTelephone = useAppSelector(selectMemberServicesTelephone);
  // Later entries win: the rewritten dates must follow `profile`, or the stored month-first ones
  // would show.
  return {
    ...profile,
    ...accelerator,
    ...bakeFormattedDates(profile, locale),
    locale,
    ...(memberServicesTelephone ? { memberServicesTelephone } : {}),
  };
};

/** Fills the tokens of a text with the signed-in member's values. */
export const useReplaceTokens = (): ((text?: string | null) => string) => {
  const tokenData = useTokenData();
  const promotionEndDates = usePromotionEndDates();
  return (text) => replaceTokens(text, tokenData, promotionEndDates);
};
