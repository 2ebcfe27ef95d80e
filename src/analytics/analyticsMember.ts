import { useEffect } from 'react';

import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { useMemberData } from '@/auth/member/useMemberData';

import type { AnalyticsMember } from './enrichEventData';

let member: AnalyticsMember = {};

export const getAnalyticsMember = (): AnalyticsMember => member;

/**
 * Keeps what events tell of the member. Mounted once, with the tabs: lists of hotels hold dozens of things that send
 * events, and none of them should follow the member's data by itself.
 */
export function useAnalyticsMember(): void {
  const { memberProfile } = useMemberData();
  const { promotions } = useGetMemberPromotions();
  useEffect(() => {
    member = { memberProfile, promotions };
    return () => {
      member = {};
    };
  }, [memberProfile, promotions]);
}
