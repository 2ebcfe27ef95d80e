import { useEffect } from 'react';

import { isValid } from '@/content/dates/compareDates';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { parseDate } from '@/content/dates/parseDate';
import { formatDate } from '@/content/dates/writeDates';
import type { MemberPromotion } from '@/services/member/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { setAcceleratorTokenData } from '@/store/slices/loyaltySlice';

import { useGetMemberPromotions } from './useGetMemberPromotions';

/** How the codes of challenges begin that lead to a level sooner. */
const levelsByPrefix = [
  ['GOLDCHAL', 'GOLD'],
  ['PLATCHAL', 'PLATINUM'],
  ['DIACHAL', 'DIAMOND'],
] as const;

export type AcceleratorLevel = (typeof levelsByPrefix)[number][1];

const findLevel = ({ promotionCode }: MemberPromotion): AcceleratorLevel | null =>
  levelsByPrefix.find(([prefix]) => promotionCode?.startsWith(prefix))?.[1] ?? null;

/** The challenge that the member is in. */
export function useGetAccelerator() {
  const { promotions, isLoading, isError } = useGetMemberPromotions();
  const accelerator = promotions.find((promotion) => promotion?.counters && findLevel(promotion)) ?? null;
  return { accelerator, acceleratorLevel: accelerator && findLevel(accelerator), isLoading, isError };
}

const writeDay = (text: string | undefined, language: string): string => {
  const date = parseDate(text ?? '');
  return isValid(date) ? formatDate(date, getDateFormatForLocale(language, 'simpleLong'), language) : '';
};

/** The challenge's values for the tokens of texts; empty texts without one. */
export function getAcceleratorTokenData(accelerator: MemberPromotion | null, language: string) {
  const { target, remaining, progress } = accelerator?.counters ?? {};
  return {
    acceleratorLevel: (accelerator && findLevel(accelerator)) ?? '',
    acceleratorTotalNights: String(target ?? ''),
    acceleratorNightsNeeded: String(remaining ?? ''),
    promoNightsStayed: String(progress ?? ''),
    acceleratorExpirationDate: writeDay(accelerator?.registerEndDateTime, language),
    programNightsNeeded: String(target ?? ''),
  };
}

/** Keeps those values in the store. */
export function useAcceleratorTokenData(): void {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const { accelerator } = useGetAccelerator();
  useEffect(() => {
    dispatch(setAcceleratorTokenData(getAcceleratorTokenData(accelerator, language)));
  }, [accelerator, dispatch, language]);
}
