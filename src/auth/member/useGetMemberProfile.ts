import { queryOptions, useQuery } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileParams, MemberProfileResult } from '@/services/member/types';
import { useAppSelector } from '@/store/hooks';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';

import { useAuthState } from '../useAuthState';
import { withOrderedSubscription } from './orderedSubscription';

const TEN_MINUTES_MS = 10 * 60_000;

/** Everything that the app reads of a profile. Callers add the member's number. */
export const getDefaultMemberProfileParams = (language = 'en-us') => ({
  language,
  includeProfile: true,
  includePointExpiry: true,
  includeAddresses: true,
  includeAliases: true,
  includePreferences: true,
  includeCurrencies: true,
  includeTiers: true,
  includeEmails: true,
  includePhones: true,
  includeMemberLists: true,
  includePaymentCardAccounts: true,
  includeRolloverNights: true,
});

/** The member's profile in whatever language it has come. */
const findLoadedProfile = (memberNumber: string | undefined) =>
  queryClient
    .getQueriesData<MemberProfileResult>({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] })
    .find(([[, params], data]) => data && (params as MemberProfileParams).memberIdentifier === memberNumber)?.[1];

export const getMemberProfileQueryConfig = (params: MemberProfileParams, isAuthenticated: boolean, enabled = true) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_PROFILE, params],
    queryFn: async () =>
      withOrderedSubscription(await loyaltyService.getMemberProfile(params), params.memberIdentifier),
    enabled: isAuthenticated && enabled,
    // A change of language begins with the profile that is there, and leaves it if the new one fails to come.
    initialData: () => findLoadedProfile(params.memberIdentifier),
    initialDataUpdatedAt: 0,
    staleTime: TEN_MINUTES_MS,
    gcTime: TEN_MINUTES_MS,
    retry: 1,
    retryDelay: 1000,
  });

/** Follows the profile that other hooks load, without asking for it. */
export function useCachedMemberProfile(): MemberProfileResult | undefined {
  const memberIdentifier = useAppSelector(selectUser)?.membership_number ?? '';
  const params = { ...getDefaultMemberProfileParams(useAppSelector(selectLanguage)), memberIdentifier };
  return useQuery(getMemberProfileQueryConfig(params, false)).data;
}

/** The profile as the service tells it. Screens read `useMemberData`. */
export function useGetMemberProfile(params: MemberProfileParams, enabled = true) {
  const { isAuthenticated } = useAuthState();
  const { data, isLoading, isError, refetch } = useQuery(getMemberProfileQueryConfig(params, isAuthenticated, enabled));
  return { data: data ?? null, isLoading, isError, refetch };
}
