/*
 * Matches the codes of a member's payment cards against the card lists in the content, and derives
 * the ownership flags, the upsell and the card to show its holder. The answers are final only once
 * `isResolved` is true, when neither profile nor content is loading.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { getCardTypeCodes } from '@/booking/rates/cardholders';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';

import {
  extractFinancialPartnershipsCpcLists,
  resolveBarclaysCardholderMapping,
  resolveBarclaysUpsell,
} from './cardMappings';

/** Which of the company's cards the member has; none for a guest. */
export function useFinancialPartnershipsOwnership() {
  const { memberProfile, isLoading: isProfileLoading } = useMemberData();
  const { data: response, isLoading } = useGetCreditCardOfferMappings();
  const { barclaysCodes, debitCodes } = extractFinancialPartnershipsCpcLists(response);
  // Lookups in the code sets are exact, so `zrc` has to become `ZRC` first.
  const userCpcCodes = getCardTypeCodes(memberProfile.paymentCardAccounts).map((code) => code.toUpperCase());
  return {
    hasBarclaysCC: userCpcCodes.some((code) => barclaysCodes.has(code)),
    hasGalileoDebit: userCpcCodes.some((code) => debitCodes.has(code)),
    upsell: resolveBarclaysUpsell({ response, userCpcCodes }),
    cardholderCard: resolveBarclaysCardholderMapping(response, userCpcCodes),
    isResolved: !isProfileLoading && !isLoading,
  };
}
