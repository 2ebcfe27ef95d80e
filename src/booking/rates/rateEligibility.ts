import type { MemberProfile } from '@/auth/member/memberProfile';
import type { AppConfig } from '@/content/appConfig/types';
import { SpecialRateType } from '@/content/constants';
import type { PropertyDates, SearchCriteria } from '@/store/types/search';

import { getCardTypeCodes, getZrccEligibilityCodesSnapshot } from './cardholders';
import { getEffectivePropertySpecialRate } from './effectiveStay';
import { getSpecialRateRequestCodes } from './specialRateCodes';

/** What a price request reads of the booking. */
export type BookingCriteria = Omit<SearchCriteria, 'destination' | 'bringingPets'> & {
  propertyDates: PropertyDates | null;
};

export interface RateEligibilityInputs {
  appConfig: AppConfig;
  booking: BookingCriteria;
  memberProfile: Pick<MemberProfile, 'paymentCardAccounts' | 'isZandoroRewardsCorvia'>;
  isAuthenticated: boolean;
}

/** Which rates a guest may be offered, in the words of the price requests. */
export interface RateEligibilityCriteria {
  includeZRScp: boolean;
  includeCorviaRate: boolean;
  includeCCRate: boolean;
  includeCorpGrpRate: boolean;
  promotionCode?: string;
  invBlockCode?: string;
  additionalPromotionCodes?: string;
  accountTypeCodes?: string;
}

const knownTypes: readonly string[] = Object.values(SpecialRateType);

function readSpecialRate(booking: BookingCriteria, appConfig: AppConfig) {
  const { specialRateType, ...chosen } = getEffectivePropertySpecialRate(booking);
  const type = knownTypes.includes(specialRateType) ? specialRateType : SpecialRateType.STANDARD;
  const coupon = chosen.coupon?.trim() ?? '';
  const codes = getSpecialRateRequestCodes(type, coupon, appConfig);
  return { ...codes, isSpecial: coupon !== '' || type !== SpecialRateType.STANDARD };
}

/** A promotion code and a group code never travel together. */
function pickCodes({ promotionCode, groupCode, additionalPromotionCodes }: ReturnType<typeof readSpecialRate>) {
  return {
    ...(promotionCode ? { promotionCode } : groupCode && { invBlockCode: groupCode }),
    ...(additionalPromotionCodes && { additionalPromotionCodes }),
  };
}

export function buildRateEligibilityCriteria(inputs: RateEligibilityInputs): RateEligibilityCriteria {
  const { appConfig, booking, memberProfile, isAuthenticated } = inputs;
  const specialRate = readSpecialRate(booking, appConfig);
  const cards = isAuthenticated ? getCardTypeCodes(memberProfile.paymentCardAccounts) : [];
  const eligibleCards = getZrccEligibilityCodesSnapshot();
  return {
    includeZRScp: isAuthenticated,
    includeCorviaRate: isAuthenticated && memberProfile.isZandoroRewardsCorvia === true,
    includeCCRate: cards.some((card) => eligibleCards.includes(card)),
    includeCorpGrpRate: specialRate.isSpecial,
    ...pickCodes(specialRate),
    ...(cards.length > 0 && { accountTypeCodes: cards.join('#') }),
  };
}
