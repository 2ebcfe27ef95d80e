import { skipToken, useQuery } from '@tanstack/react-query';

import type { SpecialRatesContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { FALLBACK_SPECIAL_RATES_DATA } from './specialRates';

/** The special rates to choose from. They are loaded when the app starts; this only reads them. */
export function useGetSpecialRates(): SpecialRatesContent {
  const queryKey = [QueryKeys.GET_SPECIAL_RATES, useAppSelector(selectLanguage)];
  return useQuery<SpecialRatesContent>({ queryKey, queryFn: skipToken }).data ?? FALLBACK_SPECIAL_RATES_DATA;
}
