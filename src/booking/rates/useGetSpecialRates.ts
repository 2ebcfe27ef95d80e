import { useQuery } from '@tanstack/react-query';

import { getSpecialRatesQuery } from '@/content/contentQueries';
import type { SpecialRatesContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { FALLBACK_SPECIAL_RATES_DATA } from './specialRates';

/** The special rates to choose from. They are loaded when the app starts; this only reads them. */
export function useGetSpecialRates(): SpecialRatesContent {
  const language = useAppSelector(selectLanguage);
  const { data } = useQuery({ ...getSpecialRatesQuery(language), enabled: false });
  return data ?? FALLBACK_SPECIAL_RATES_DATA;
}
