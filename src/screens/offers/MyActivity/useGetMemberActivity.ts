/*
 * Reads the member's points activity through React Query and reduces the query to data, a loading
 * flag, a failure flag and a retry. The whole request is part of the query key, so another member
 * identifier gets a cache entry of its own.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAuthState } from '@/auth/useAuthState';
import { assertAccepted } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import { QueryKeys } from '@/store/queryKeys';

interface ActivityRequest {
  memberIdentifier: string;
}

const getMemberActivityQuery = (request: ActivityRequest) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBER_ACTIVITY, request],
    // Whatever assertAccepted throws becomes the query's error, and so can reach hasFailed below.
    queryFn: async () => assertAccepted(await loyaltyService.getMemberActivity(request)),
  });

/** All that has changed the member's points. */
export function useGetMemberActivity(request: ActivityRequest) {
  const { user, accessToken, refreshToken } = useAuthState();
  // While this is false the query isn't started, and hasFailed stays false too.
  const isSignedIn = Boolean(user && accessToken && refreshToken);
  const { data, isLoading, isError, isPaused, refetch } = useQuery({
    ...getMemberActivityQuery(request),
    enabled: isSignedIn,
  });
  return {
    data: data ?? null,
    isLoading,
    /** Nothing is known: say so, not that there was no activity. */
    hasFailed: isSignedIn && data === undefined && (isError || isPaused),
    retry: () => void refetch(),
  };
}
