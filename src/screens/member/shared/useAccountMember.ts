import { useMemberData } from '@/auth/member/useMemberData';
import { refreshCredentials } from '@/auth/session/renewSession';
import { useAuthState } from '@/auth/useAuthState';
import { useAppSelector } from '@/store/hooks';
import { selectCredentialsRefreshInFlightSince } from '@/store/slices/credentialsRefreshSlice';
import { useIsOnline } from '@/store/useIsOnline';

/** The signed-in member's profile, or why there is none: nothing is asked with a token that has run out. */
export function useAccountMember() {
  const { memberProfile, isError, refetch } = useMemberData();
  const { isAuthenticated: isTokenValid } = useAuthState();
  const isRenewing = useAppSelector(selectCredentialsRefreshInFlightSince) !== null;
  const isOnline = useIsOnline();
  const isStuck = isError || !isOnline || (!isTokenValid && !isRenewing);
  return {
    // Each profile that has come holds this text, if only an empty one.
    member: memberProfile.firstName === undefined ? undefined : memberProfile,
    hasFailed: memberProfile.firstName === undefined && isStuck,
    /** Nothing more comes by itself. */
    isStuck,
    retry: () => void (isTokenValid ? refetch() : refreshCredentials()),
  };
}
