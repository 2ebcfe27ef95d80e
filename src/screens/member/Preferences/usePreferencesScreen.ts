import { useQueryClient } from '@tanstack/react-query';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { useAccountMember } from '../shared/useAccountMember';

/** The member's record, and beside it what the member prefers in a room. Without both nothing can be edited. */
export function usePreferencesScreen() {
  const queryClient = useQueryClient();
  const account = useAccountMember();
  const preferences = useGetMemberPreferences(useAppSelector(selectLanguage));
  const { member } = account;
  const hasFailed = account.hasFailed || preferences.hasFailed || (!preferences.data && account.isStuck);
  return {
    loaded: member && preferences.data ? { member, preferences: preferences.data } : undefined,
    hasFailed: hasFailed && !preferences.isLoading,
    retry: () => {
      account.retry();
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PREFERENCES] });
    },
  };
}
