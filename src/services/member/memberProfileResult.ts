import { MemberProfileCodes } from './MemberProfileCodes';
import { type MemberProfileResponse, type MemberProfileResult, RedemptionTierType } from './types';

/** The profile with what the screens would otherwise each work out anew. */
export function createMemberProfileResult(profile: MemberProfileResponse): MemberProfileResult {
  const pointsInfo = profile.currencies?.find(({ typeCode }) => typeCode === MemberProfileCodes.POINTS);
  const points = pointsInfo?.available ?? 0;
  const { requiredAmount = 0, accruedAmount = 0 } = profile.earningTier ?? {};
  return {
    ...profile,
    isMilitaryMember: isMilitary(profile),
    isZandoroRewardsCorvia: (profile.lists ?? []).some(({ code }) =>
      code?.startsWith(MemberProfileCodes.ZR_CORVIA_CODE),
    ),
    isPlenorPremier: hasCard(profile, MemberProfileCodes.PLENOR_PREMIER),
    isPlenorPlus: hasCard(profile, MemberProfileCodes.PLENOR_PLUS),
    numNivaroNights: countAwardNights(profile, points, RedemptionTierType.FNS),
    numTessaroNights: countAwardNights(profile, points, RedemptionTierType.PAC),
    pointsInfo,
    currentTierLevel: profile.currentTier?.description?.toLowerCase() ?? '',
    nightsNeeded: requiredAmount - accruedAmount,
  };
}

const isMilitary = ({ preferences }: MemberProfileResponse): boolean =>
  preferences?.find(
    ({ preferenceRuleCode, preferenceRuleDetailCode }) =>
      preferenceRuleCode === MemberProfileCodes.MIL_CODE &&
      preferenceRuleDetailCode === MemberProfileCodes.MIL_DETAIL_CODE,
  )?.value === 'Active';

/** Services write cards' codes in any case. */
const hasCard = ({ paymentCardAccounts }: MemberProfileResponse, code: string): boolean =>
  (paymentCardAccounts ?? []).some(({ typeCode }) => typeCode?.trim().toUpperCase() === code.toUpperCase());

/** Nights of the cheapest award of a kind that the balance buys. */
function countAwardNights(
  { redemptionTierInfo }: MemberProfileResponse,
  points: number,
  kind: RedemptionTierType,
): number {
  const ofKind = (redemptionTierInfo ?? []).filter(({ type }) => type === kind);
  const prices = ofKind.map(({ currencyRequired }) => currencyRequired).filter((price) => price > 0);
  return points > 0 && prices.length > 0 ? Math.floor(points / Math.min(...prices)) : 0;
}

const keptFields = [
  'encryptedToken',
  'redemptionTierInfo',
  'addresses',
  'aliases',
  'emails',
  'phones',
  'preferences',
  'paymentCardAccounts',
  'lists',
  'currencies',
  'pointExpiryInfo',
] as const;

/**
 * Joins a profile that was read in parts: the next one leads, the previous one fills in the lists that it lacks.
 * Offered, not called yet.
 */
export function mergeMemberProfileResults(
  previous: MemberProfileResult | null | undefined,
  next: MemberProfileResult,
): MemberProfileResult {
  if (!previous) return next;
  const filled = Object.fromEntries(keptFields.map((field) => [field, next[field] ?? previous[field]]));
  return createMemberProfileResult({ ...next, ...filled });
}
