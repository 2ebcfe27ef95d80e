import { useMutation, useQueryClient } from '@tanstack/react-query';

import { DEFAULT_AEM_LOCALE, toSharedLanguage } from '@/content/localeCodes';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberPreferences } from '@/services/member/types';
import { useAppStore } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';

import { addRecentSearch, type RecentSearch } from './recentSearch';

/** Saves a search among the member's recent ones, where it shows at once. */
export function useSetMemberPreferences(language = DEFAULT_AEM_LOCALE) {
  const client = useQueryClient();
  const store = useAppStore();
  const { mutateAsync, isPending, error } = useMutation({
    mutationFn: async (search: RecentSearch) => {
      const { auth, app } = store.getState();
      const uniqueId = auth.user?.membership_number;
      if (!uniqueId) throw new Error('Only members have recent searches');
      const { accessToken, refreshToken } = auth;
      const member = { uniqueId, accessToken, refreshToken, seed: app.uuid, language: toSharedLanguage(language) };
      const answer = await loyaltyService.setMemberPreferences(member, { ...search });
      const queryKey = [QueryKeys.GET_MEMBER_PREFERENCES, uniqueId];
      // Without an entry there is nothing to add to: the list that is loaded next holds the search already.
      const updated = client.setQueryData<MemberPreferences>(queryKey, (kept) => kept && addRecentSearch(kept, search));
      if (!updated) void client.invalidateQueries({ queryKey });
      return answer;
    },
  });
  return { setMemberPreferences: mutateAsync, isLoading: isPending, error };
}
