import { useMemberData } from '@/auth/member/useMemberData';
import { isRefreshDue, refreshCredentials } from '@/auth/session/renewSession';
import { useAuthState } from '@/auth/useAuthState';
import { useIsOnline } from '@/store/useIsOnline';

/** The signed-in member's profile, or why there is none. */
export function useAccountMember() {
  const { memberProfile, isError, refetch } = useMemberData();
  const { accessToken } = useAuthState();
  const isOnline = useIsOnline();

  const retry = async () => {
    // Requests renew the session too, but don't wait for it again so soon after a failure. Who presses does.
    if (isRefreshDue(accessToken)) await refreshCredentials();
    await refetch();
  };
  return {
    // Each profile that has come holds this text, if only an empty one.
    member: memberProfile.firstName === undefined ? undefined : memberProfile,
    hasFailed: memberProfile.firstName === undefined && (isError || !isOnline),
    /** Nothing more comes by itself. */
    isStuck: isError || !isOnline,
    retry: () => void retry(),
  };
}
