import { onlineManager, useQueryClient } from '@tanstack/react-query';

import type { MemberProfileResult } from '@/services/member/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { useCredentials } from '../useCredentials';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from './useGetMemberProfile';

/**
 * Gives the member's record as it stands, for who is about to change it. The one that the app knows won't do: what was
 * changed on another device would be undone, and a row that is sent without its new id would be made a second time.
 */
export function useReadMemberRecord(): () => Promise<MemberProfileResult> {
  const queryClient = useQueryClient();
  const memberIdentifier = useCredentials().user?.membership_number ?? '';
  const params = { ...getDefaultMemberProfileParams(useAppSelector(selectLanguage)), memberIdentifier };
  return async () => {
    // Who gives up waiting for the network must not find the change made when it is back.
    if (!onlineManager.isOnline()) throw new Error('offline');
    return queryClient.fetchQuery({
      ...getMemberProfileQueryConfig(params, true),
      networkMode: 'always',
      staleTime: 0,
    });
  };
}
