import { useQuery } from '@tanstack/react-query';

import { contentService } from '@/content/contentService';
import type { SpecialRatesContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { FALLBACK_SPECIAL_RATES_DATA } from './specialRates';

/** The special rates to choose from. They are loaded when the app starts; this only reads them. */
export function useGetSpecialRates(): SpecialRatesContent {
  const language = useAppSelector(selectLanguage);
  const { data } = useQuery({
    queryKey: [QueryKeys.GET_SPECIAL_RATES, language],
    queryFn: () => contentService.getSpecialRates(language),
    enabled: false,
  });
  return data ?? FALLBACK_SPECIAL_RATES_DATA;
}
