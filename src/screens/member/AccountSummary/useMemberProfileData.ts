import type { MemberProfile } from '@/auth/member/memberProfile';
import { useMemberData } from '@/auth/member/useMemberData';
import { useCredentials } from '@/auth/useCredentials';
import { getTierKey, type MemberTier } from '@/screens/rewards/shared/memberTier';
import type { IdentityClaims } from '@/store/slices/authSlice';

export type MemberLevel = MemberTier;

/** The member's level, and how far the next one is. */
export function getMemberProfileData(member: MemberProfile, user?: IdentityClaims) {
  const { currentTier, earningTier } = member;
  const currentLevel: MemberLevel = getTierKey(null, currentTier?.description) ?? 'blue';
  const nickname = typeof user?.nickname === 'string' ? user.nickname : '';
  return {
    /** The service leaves the entry out for who has no higher level to earn; an empty entry still counts. */
    hasEarningTier: earningTier !== undefined,
    currentNights: earningTier?.accruedAmount ?? currentTier?.accruedAmount ?? 0,
    requiredNights: earningTier?.requiredAmount ?? currentTier?.requiredAmount ?? 0,
    currentLevel,
    nextTierName: earningTier?.description ?? '',
    firstName: member.firstName || nickname,
    rolloverNights: currentLevel === 'titanium' ? 0 : (currentTier?.rolloverNights ?? 0),
  };
}

export function useMemberProfileData() {
  const { memberProfile } = useMemberData();
  return getMemberProfileData(memberProfile, useCredentials().user);
}
