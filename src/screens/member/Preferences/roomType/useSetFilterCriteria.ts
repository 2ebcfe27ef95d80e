import { useMutation, useQueryClient } from '@tanstack/react-query';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { asMember, sendAsMember } from '@/auth/session/asMember';
import { getMemberNumber } from '@/auth/session/session';
import { assertAccepted } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberPreferences } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

import { buildFilterCriteria, type FilterCriteria, readRoomWishes, type RoomWishes } from './roomWishes';

/** Services have spelled the code in three ways, and each has its readers. Whatever else is kept stays. */
function withCriteria(preferences: MemberPreferences, criteria: FilterCriteria): MemberPreferences {
  const [first, ...others] = preferences.FilterCriteria ?? [];
  const { CorpCode } = criteria;
  const changed = { ...first, ...criteria, corpCode: CorpCode, corporateCode: CorpCode };
  return { ...preferences, FilterCriteria: [changed, ...others] };
}

/** Saves what the member has changed about the room. A search knows it at once. */
export function useSetFilterCriteria() {
  const queryClient = useQueryClient();

  const save = async (changes: Partial<RoomWishes>) => {
    const uniqueId = getMemberNumber() ?? '';
    const query = getMemberPreferencesQuery(uniqueId);
    const { queryKey } = query;
    const readWishes = () =>
      asMember(uniqueId, async () => readRoomWishes(await queryClient.fetchQuery({ ...query, staleTime: 0 })));
    // The service takes all wishes at once: those that were changed elsewhere meanwhile must not get lost.
    const criteria = buildFilterCriteria({ ...(await readWishes()), ...changes });
    const request = { uniqueId, type: 'FilterCriteria', action: 'ADD', data: { ...criteria } } as const;
    await sendAsMember(
      uniqueId,
      async () => assertAccepted(await loyaltyService.setFilterCriteria(request)),
      async () => JSON.stringify(buildFilterCriteria(await readWishes())) === JSON.stringify(criteria),
    );
    await queryClient.cancelQueries({ queryKey }); // an answer from before would bring the old wishes back
    queryClient.setQueryData(queryKey, (kept) => kept && withCriteria(kept, criteria));
  };
  const { mutateAsync } = useMutation({
    mutationFn: save,
    // Also after a failure: the service may have saved it, and only its answer got lost.
    onSettled: () =>
      queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PREFERENCES], refetchType: 'none' }),
  });
  return { setFilterCriteria: mutateAsync };
}
