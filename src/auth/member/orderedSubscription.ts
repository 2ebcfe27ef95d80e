import type { MemberProfileResult } from '@/services/member/types';
import { type OrderedSubscription, selectSubscription } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

/** By then the service names it in the member's profile. */
const LATE_MS = 60 * 60_000;

/** The subscription that this phone has ordered for the member, while their profile may not know of it. */
export function findOrderedSubscription(memberNumber?: string): OrderedSubscription | undefined {
  const ordered = selectSubscription(store.getState());
  const isLate = ordered && Math.abs(Date.now() - ordered.orderedAt) < LATE_MS; // the clock may have been set
  return isLate && ordered.memberNumber === memberNumber ? ordered : undefined;
}

/** The profile as it will be once the service names what was bought. */
export const withOrderedSubscription = (profile: MemberProfileResult, memberNumber?: string): MemberProfileResult =>
  findOrderedSubscription(memberNumber)?.isBought ? { ...profile, isZandoroRewardsCorvia: true } : profile;
