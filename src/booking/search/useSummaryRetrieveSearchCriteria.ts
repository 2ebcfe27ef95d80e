import type { SummaryRetrieveSearchCriteria } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { StayDates } from '../dates/stayDates';
import { useStayDates } from '../dates/useStayDates';
import { useRateEligibilityInputs } from '../rates/useRateEligibilityInputs';
import { buildSummaryRetrieveSearchCriteria } from './summaryCriteria';

/** What is asked for the prices of these hotels, on the dates of the search or on others. */
export function useSummaryRetrieveSearchCriteria(
  hotelCodes: readonly string[],
  dates?: Partial<StayDates>,
): SummaryRetrieveSearchCriteria {
  const language = useAppSelector(selectLanguage);
  const searchDates = useStayDates();
  const { startDate, endDate } = dates ?? {};
  const inputs = useRateEligibilityInputs(startDate && endDate ? { startDate, endDate } : searchDates);
  return buildSummaryRetrieveSearchCriteria({ ...inputs, hotelCodes, language });
}
