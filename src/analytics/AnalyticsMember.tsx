import { useEffect } from 'react';

import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { useMemberData } from '@/auth/member/useMemberData';

import { setAnalyticsMember } from './analyticsMember';

/**
 * Keeps what events tell of the member, and shows nothing. It stands beside the screens, for phones freeze those that
 * others cover, and once: lists of hotels hold dozens of things that send events.
 */
export function AnalyticsMember() {
  const { memberProfile } = useMemberData();
  const { promotions } = useGetMemberPromotions();
  useEffect(() => {
    setAnalyticsMember({ memberProfile, promotions });
    return () => setAnalyticsMember({});
  }, [memberProfile, promotions]);
  return null;
}
