import { type DetailRetrieveSearchCriteria, RateTypeFilter } from '@/services/availability/types';

import { CanadaCCCardTypeCodes, getCardTypeCodes } from '../rates/cardholders';
import { buildRateEligibilityCriteria, type RateEligibilityInputs } from '../rates/rateEligibility';

interface Inputs extends RateEligibilityInputs {
  hotelCode: string;
  /** "yyyy-MM-dd". */
  stayDateRangeStart: string;
  stayDateRangeEnd: string;
  language: string;
}

/** What is asked to learn a hotel's rooms and rates. Equal criteria share one answer among all screens. */
export function buildDetailRetrieveSearchCriteria({
  hotelCode,
  stayDateRangeStart,
  stayDateRangeEnd,
  language,
  ...inputs
}: Inputs): DetailRetrieveSearchCriteria {
  const { booking, memberProfile, isAuthenticated } = inputs;
  const { additionalPromotionCodes: _, ...eligibility } = buildRateEligibilityCriteria(inputs);
  const cards = isAuthenticated ? getCardTypeCodes(memberProfile.paymentCardAccounts) : [];
  const ages = booking.childrenAges.filter((age) => age !== null);
  return {
    hotelCode,
    stayDateRangeStart,
    stayDateRangeEnd,
    adultCount: booking.adults,
    childCount: booking.children,
    language,
    roomTypeNumberOfUnits: Math.max(1, booking.roomCount),
    rateTypeFilter: booking.bookWithPoints ? RateTypeFilter.Loyalty : RateTypeFilter.All,
    ...eligibility,
    includeCCRate: eligibility.includeCCRate || cards.some((card) => CanadaCCCardTypeCodes.includes(card)),
    ...(ages.length > 0 && { childAges: ages.join('-') }),
  };
}
