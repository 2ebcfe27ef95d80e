/*
 * Gathers what depends on the viewer, such as sign-in, cards, flags and offers, and returns a
 * function that describes any rate in that light. As the hooks run once for all rooms, describing
 * a rate is a plain call that may be made inside loops, where hooks may not. What is the same for
 * all rates is kept apart in viewer.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { getCardTypeCodes, isCanadaCCCardholder } from '@/booking/rates/cardholders';
import { isAppExclusiveRate, isCorviaRate, isInstantHold, isMemberRate } from '@/booking/rates/ratePlanKinds';
import { getRedemptionTypeRate } from '@/booking/rates/redemption';
import { useFeatureFlag } from '@/content/appConfig/useFeatureFlag';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useCardOffersIn } from '@/content/offers/useGetCreditCardOfferMappings';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import type { RateWithPlan } from '@/store/types/selection';

import { getRateFigures } from '../rateCard/getRateFigures';
import { resolveCardholderEyebrow } from './resolveCardholderEyebrow';

/** What cards tell of a rate depends on who looks at them. Called once for all rooms. */
export function useRoomsItem() {
  const appConfig = useAppConfig();
  const isInstantHoldEnabled = useFeatureFlag('instantHoldEnabled');
  const { isAuthenticated } = useAuthState();
  const { memberProfile } = useMemberData();
  const cardOffers = useCardOffersIn(useAppSelector(selectLanguage));
  const { paymentCardAccounts, isZandoroRewardsCorvia = false } = memberProfile;
  // A signed-out guest has no card codes, so no offer is found and no rate gets cardholder words,
  // whatever the profile holds.
  const cardTypeCodes = isAuthenticated ? getCardTypeCodes(paymentCardAccounts) : [];

  // Binds the app config, so that callers such as the group of points and money rates need only a
  // plan code.
  const validateMemberRate = (code: string) => isMemberRate(appConfig, code);

  /** What a card shows of its rate. */
  const describeRate = (rate: RateWithPlan) => {
    // Null when no offer applies. Both fields below then become undefined, and useRateCard falls
    // back to the rate's own words through its ?? operators.
    const eyebrow = resolveCardholderEyebrow(cardOffers, cardTypeCodes, rate);
    return {
      ...getRateFigures(rate),
      isMemberRate: validateMemberRate(rate.ratePlanCode),
      isCorviaRate: isCorviaRate(rate.ratePlanCode),
      isAppExclusiveRate: isAppExclusiveRate(rate.ratePlanCode),
      isInstantHold: isInstantHoldEnabled && isInstantHold(rate.ratePlanCode),
      cardholderEyebrowLeft: eyebrow?.eyebrowLeft,
      cardholderEyebrowRight: eyebrow?.eyebrowRight,
    };
  };

  return {
    describeRate,
    validateMemberRate,
    /** The same for every card. */
    viewer: {
      getRedemptionTypeRate,
      isAuthenticated,
      isZandoroRewardsCorvia,
      isCanadaCardholder: isCanadaCCCardholder(isAuthenticated, paymentCardAccounts),
    },
  };
}

/**
 * Derived from the hook, so a field added to its result is known to the components at once.
 */
export type RoomCards = ReturnType<typeof useRoomsItem>;
