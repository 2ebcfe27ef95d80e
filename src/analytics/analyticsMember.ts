/*
 * Keeps one member record for the whole module, empty at first; the setter replaces it entirely,
 * so a field left out of the new value is lost.
 */
import type { MemberProfile } from '@/auth/member/memberProfile';
import type { MemberPromotion } from '@/services/member/types';

/** What events tell of the signed-in member. */
export interface AnalyticsMember {
  memberProfile?: MemberProfile;
  promotions?: readonly MemberPromotion[];
}

let member: AnalyticsMember = {};

export const getAnalyticsMember = (): AnalyticsMember => member;

export function setAnalyticsMember(next: AnalyticsMember): void {
  member = next;
}
