import { useQuery } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { useAuthState } from '../useAuthState';
import { type MemberProfile, parseMemberProfile } from './memberProfile';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from './useGetMemberProfile';

const emptyProfile: MemberProfile = {};

/** The signed-in member's profile; without fields for a guest and until it has come. */
export function useParsedMemberData(language: string) {
  const { user, isAuthenticated } = useAuthState();
  const memberIdentifier = user?.membership_number ?? '';
  const { data, isLoading, isPending, isError, refetch } = useQuery({
    ...getMemberProfileQueryConfig({ ...getDefaultMemberProfileParams(language), memberIdentifier }, isAuthenticated),
    select: parseMemberProfile,
  });
  return { data: data ?? emptyProfile, isLoading, isPending, isError, refetch };
}

/** The signed-in member. `memberProfile` is always the latest one, and a new record only when its content changes. */
export function useMemberData() {
  const { data: memberProfile, ...query } = useParsedMemberData(useAppSelector(selectLanguage));
  return {
    memberProfile,
    /** Missing until a profile has come. */
    isZandoroRewardsCorvia: memberProfile.isZandoroRewardsCorvia,
    ...query,
  };
}
