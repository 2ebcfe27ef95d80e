import type { SummaryRetrieveSearchCriteria } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { StayDates } from '../dates/stayDates';
import { useStayDates } from '../dates/useStayDates';
import { useRateEligibilityInputs } from '../rates/useRateEligibilityInputs';
import { buildSummaryRetrieveSearchCriteria } from './summaryCriteria';

/**
 * What is asked for the prices of the hotels found. The page of one hotel gives its dates: what was applied on its
 * pricing calendar counts there, and is no part of the search.
 */
export function useSummaryRetrieveSearchCriteria(
  hotelCodes: readonly string[],
  dates?: Partial<StayDates>,
): SummaryRetrieveSearchCriteria {
  const language = useAppSelector(selectLanguage);
  const searchDates = useStayDates();
  const { startDate, endDate } = dates ?? {};
  const ownDates = startDate && endDate ? { startDate, endDate } : undefined;
  const { booking, ...inputs } = useRateEligibilityInputs(ownDates ?? searchDates);
  const propertyDates = ownDates ? booking.propertyDates : null;
  return buildSummaryRetrieveSearchCriteria({
    ...inputs,
    booking: { ...booking, propertyDates },
    hotelCodes,
    language,
  });
}
