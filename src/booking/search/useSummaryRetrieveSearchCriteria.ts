import type { SummaryRetrieveSearchCriteria } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { useStayDates } from '../dates/useStayDates';
import { useRateEligibilityInputs } from '../rates/useRateEligibilityInputs';
import { buildSummaryRetrieveSearchCriteria } from './summaryCriteria';

/**
 * What is asked for the prices of the hotels found. The page of one hotel says whether it takes points: what was applied
 * on its pricing calendar counts there, and is no part of the search.
 */
export function useSummaryRetrieveSearchCriteria(
  hotelCodes: readonly string[],
  ofHotel?: { bookWithPoints: boolean },
): SummaryRetrieveSearchCriteria {
  const language = useAppSelector(selectLanguage);
  const { booking, ...inputs } = useRateEligibilityInputs(useStayDates());
  return buildSummaryRetrieveSearchCriteria({
    ...inputs,
    booking: { ...booking, ...(ofHotel ?? { propertyDates: null }) },
    hotelCodes,
    language,
  });
}
