/*
 * Turns the guest's booking, dates and eligibility into the criteria for a hotel's rooms and
 * rates. Eligibility is worked out by `buildRateEligibilityCriteria` and spread over the plain
 * fields; `includeCCRate` comes after that spread because it widens the eligibility's own answer
 * and would otherwise be overwritten.
 */
import { type DetailRetrieveSearchCriteria, RateTypeFilter } from '@/services/availability/types';

import { isCanadaCCCardholder } from '../rates/cardholders';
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
  // Taken out by name so that the spread below doesn't carry it into the criteria.
  const { additionalPromotionCodes: _, ...eligibility } = buildRateEligibilityCriteria(inputs);
  // Ages not yet given are null and are left out: 5, null, 8 becomes "5-8". Without a single age
  // `childAges` is absent, not empty.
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
    includeCCRate:
      eligibility.includeCCRate || isCanadaCCCardholder(isAuthenticated, memberProfile.paymentCardAccounts),
    ...(ages.length > 0 && { childAges: ages.join('-') }),
  };
}
