import type { AppConfig, RateBadge } from '@/content/appConfig/types';
import { RateBadgeRateType, SpecialRateType } from '@/content/constants';

import { getMemberRatePlanCodes } from './ratePlanKinds';

/** What marks the rates of the special rate that the guest asked for. */
export interface RateBadgeMatchContext {
  rateBadges: readonly RateBadge[];
  memberRatePlanCodes: readonly string[];
  activeGroupCode?: string;
  activeCorporateCode?: string;
}

const toKey = (code: string | undefined): string => code?.trim().toLowerCase() ?? '';

/** The badge of a rate plan. Rates for members have none. */
export function findMatchingRateBadge(
  ratePlanCode: string | null | undefined,
  rateBadges: readonly RateBadge[] = [],
  memberRatePlanCodes: readonly string[] = [],
  activeGroupCode?: string,
  activeCorporateCode?: string,
): RateBadge | null {
  if (!ratePlanCode || memberRatePlanCodes.includes(ratePlanCode)) return null;
  const enabled = rateBadges.filter((badge) => badge.enabled);
  const findOfType = (type: RateBadgeRateType, code: string | undefined) =>
    toKey(code) !== '' && toKey(code) === toKey(ratePlanCode)
      ? enabled.find(({ rateType }) => rateType === type)
      : undefined;
  return (
    findOfType(RateBadgeRateType.GROUP, activeGroupCode) ??
    findOfType(RateBadgeRateType.CORPORATE, activeCorporateCode) ??
    enabled.find(({ rateCodes }) => rateCodes.includes(ratePlanCode)) ??
    null
  );
}

/** Whether a rate plan is one of the special rate that was asked for. */
export const hasRateBadge = (ratePlanCode: string | null | undefined, context: RateBadgeMatchContext): boolean =>
  findMatchingRateBadge(
    ratePlanCode,
    context.rateBadges,
    context.memberRatePlanCodes,
    context.activeGroupCode,
    context.activeCorporateCode,
  ) !== null;

/** Nothing for the standard rate: then no rate comes before a cheaper one. */
export function buildRateBadgeContext(
  specialRateType: string,
  coupon: string | null | undefined,
  appConfig: AppConfig,
): RateBadgeMatchContext | undefined {
  if (specialRateType === SpecialRateType.STANDARD) return undefined;
  const code = coupon?.trim();
  return {
    rateBadges: appConfig.rateBadges ?? [],
    memberRatePlanCodes: getMemberRatePlanCodes(appConfig),
    activeGroupCode: specialRateType === SpecialRateType.GROUP_CODE ? code : undefined,
    activeCorporateCode: specialRateType === SpecialRateType.CORPORATE_CODE ? code : undefined,
  };
}
