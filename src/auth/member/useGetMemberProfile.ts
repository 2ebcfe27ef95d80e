import { useQuery } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileParams } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

import { useAuthState } from '../useAuthState';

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

export const getMemberProfileQueryConfig = (params: MemberProfileParams, isAuthenticated: boolean, enabled = true) => ({
  queryKey: [QueryKeys.GET_MEMBER_PROFILE, params] as const,
  enabled: isAuthenticated && enabled,
  staleTime: TEN_MINUTES_MS,
  gcTime: TEN_MINUTES_MS,
  retry: 1,
  retryDelay: 1000,
});

/** The profile as the service tells it. Screens read `useMemberData`. */
export function useGetMemberProfile(params: MemberProfileParams, enabled = true) {
  const { isAuthenticated } = useAuthState();
  const { data, isLoading, isError, refetch } = useQuery({
    ...getMemberProfileQueryConfig(params, isAuthenticated, enabled),
    queryFn: () => loyaltyService.getMemberProfile(params),
  });
  return { data: data ?? null, isLoading, isError, refetch };
}
