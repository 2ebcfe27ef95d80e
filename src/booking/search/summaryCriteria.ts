import { DateUtils } from '@/content/dates/DateUtils';
import { RateTypeFilter, type SummaryRetrieveSearchCriteria } from '@/services/availability/types';

import {
  buildRateEligibilityCriteria,
  type RateEligibilityCriteria,
  type RateEligibilityInputs,
} from '../rates/rateEligibility';

interface Inputs extends RateEligibilityInputs {
  hotelCodes: readonly string[];
  language: string;
}

/**
 * The codes that the search itself carries, as for a hotel's rooms: a price of any other rate couldn't be found there.
 * The code of a member's own company is written into the search, where the member can choose otherwise. Points buy no
 * special rates.
 */
function chooseRates(inputs: Inputs): RateEligibilityCriteria {
  const eligibility = buildRateEligibilityCriteria(inputs);
  if (!inputs.booking.bookWithPoints) return eligibility;
  const { promotionCode: _, invBlockCode: __, ...others } = eligibility;
  return { ...others, includeCorpGrpRate: false };
}

const writeDay = (day: string): string => DateUtils.formatDate(day, 'MM-dd-yyyy');

/** What is asked to learn the prices of many hotels. */
export function buildSummaryRetrieveSearchCriteria(inputs: Inputs): SummaryRetrieveSearchCriteria {
  const { booking, hotelCodes, language } = inputs;
  const childAges = booking.childrenAges.filter((age) => age !== null).map(String);
  return {
    hotelCode: [...hotelCodes],
    stayDateRangeStart: writeDay(booking.startDate),
    stayDateRangeEnd: writeDay(booking.endDate),
    adultCount: booking.adults,
    childCount: booking.children,
    roomTypeNumberOfUnits: Math.max(1, booking.roomCount),
    languageCode: language.toLowerCase(),
    rateTypeFilter: booking.bookWithPoints ? RateTypeFilter.Loyalty : RateTypeFilter.All,
    ...chooseRates(inputs),
    ...(childAges.length > 0 && { childAges }),
  };
}
