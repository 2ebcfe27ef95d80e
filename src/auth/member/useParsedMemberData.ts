import { useQuery } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';

import { useAuthState } from '../useAuthState';
import { type MemberProfile, parseMemberProfile } from './memberProfile';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from './useGetMemberProfile';

export const emptyProfile: MemberProfile = {};

/** The signed-in member's profile; without fields for a guest and until it has come. */
export function useParsedMemberData(language: string) {
  const { user, isAuthenticated } = useAuthState();
  const params = { ...getDefaultMemberProfileParams(language), memberIdentifier: user?.membership_number ?? '' };
  const { data, isLoading, isPending, isError, refetch } = useQuery({
    ...getMemberProfileQueryConfig(params, isAuthenticated),
    queryFn: () => loyaltyService.getMemberProfile(params),
    select: parseMemberProfile,
  });
  return { data: data ?? emptyProfile, isLoading, isPending, isError, refetch };
}
