import { DateUtils } from '@/content/dates/DateUtils';
import { RateTypeFilter, type SummaryRetrieveSearchCriteria } from '@/services/availability/types';
import type { MemberPreferences } from '@/services/member/types';
import { SpecialRateType } from '@/content/constants';

import { getPreferredCorporateCode } from '../criteria/preferredCorporateCode';
import {
  buildRateEligibilityCriteria,
  type RateEligibilityCriteria,
  type RateEligibilityInputs,
} from '../rates/rateEligibility';

interface Inputs extends RateEligibilityInputs {
  hotelCodes: readonly string[];
  language: string;
  memberPreferencesData: MemberPreferences | null;
}

/** Who asks for no special rate gets that of the member's own company. Points buy no special rates. */
function chooseRates(inputs: Inputs): RateEligibilityCriteria {
  const { booking, isAuthenticated, memberPreferencesData } = inputs;
  const eligibility = buildRateEligibilityCriteria(inputs);
  const { promotionCode, invBlockCode, ...others } = eligibility;
  if (booking.bookWithPoints) return { ...others, includeCorpGrpRate: false };
  const isOpen = !promotionCode && !invBlockCode && booking.specialRateType === SpecialRateType.STANDARD;
  const preferredCode = isAuthenticated && isOpen ? getPreferredCorporateCode(memberPreferencesData) : '';
  return preferredCode ? { ...others, includeCorpGrpRate: true, promotionCode: preferredCode } : eligibility;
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
