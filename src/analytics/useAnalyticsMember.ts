import { useEffect } from 'react';

import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { useMemberData } from '@/auth/member/useMemberData';

import { setAnalyticsMember } from './analyticsMember';

/**
 * Keeps what events tell of the member. Mounted once, with the tabs: lists of hotels hold dozens of things that send
 * events, and none of them should follow the member's data by itself.
 */
export function useAnalyticsMember(): void {
  const { memberProfile } = useMemberData();
  const { promotions } = useGetMemberPromotions();
  useEffect(() => {
    setAnalyticsMember({ memberProfile, promotions });
    return () => setAnalyticsMember({});
  }, [memberProfile, promotions]);
}
