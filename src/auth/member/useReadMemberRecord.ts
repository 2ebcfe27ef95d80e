import { onlineManager, useQueryClient } from '@tanstack/react-query';

import type { MemberProfileResult } from '@/services/member/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { asMember } from '../session/asMember';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from './useGetMemberProfile';

/**
 * Gives the member's record as it stands, for who is about to change it. The one that the app knows won't do: what was
 * changed on another device would be undone, and a row that is sent without its new id would be made a second time.
 */
export function useReadMemberRecord(): (memberIdentifier: string) => Promise<MemberProfileResult> {
  const queryClient = useQueryClient();
  const params = getDefaultMemberProfileParams(useAppSelector(selectLanguage));
  return (memberIdentifier) =>
    asMember(memberIdentifier, async () => {
      // Who gives up waiting for the network must not find the change made when it is back.
      if (!onlineManager.isOnline()) throw new Error('offline');
      return queryClient.fetchQuery({
        ...getMemberProfileQueryConfig({ ...params, memberIdentifier }, true),
        networkMode: 'always',
        staleTime: 0,
      });
    });
}
