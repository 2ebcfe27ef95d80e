import { useMutation, useQueryClient } from '@tanstack/react-query';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { asMember } from '@/auth/session/asMember';
import { loyaltyService } from '@/services/loyaltyService';
import { useAppStore } from '@/store/hooks';

import { addRecentSearch, type RecentSearch } from './recentSearch';

/** Saves a search among the member's recent ones, where it shows at once. */
export function useSetMemberPreferences() {
  const client = useQueryClient();
  const store = useAppStore();
  const { mutateAsync, isPending, error } = useMutation({
    mutationFn: async (search: RecentSearch) => {
      const uniqueId = store.getState().auth.user?.membership_number;
      if (!uniqueId) throw new Error('Only members have recent searches');
      const answer = await asMember(uniqueId, () => loyaltyService.setMemberPreferences({ uniqueId }, { ...search }));
      const { queryKey } = getMemberPreferencesQuery(uniqueId);
      // Without an entry there is nothing to add to: the list that is loaded next holds the search already.
      const updated = client.setQueryData(queryKey, (kept) => kept && addRecentSearch(kept, search));
      if (!updated) void client.invalidateQueries({ queryKey });
      return answer;
    },
  });
  return { setMemberPreferences: mutateAsync, isLoading: isPending, error };
}
