import { useQueryClient } from '@tanstack/react-query';

import type { MemberProfileResult } from '@/services/member/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { useCredentials } from '../useCredentials';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from './useGetMemberProfile';

/**
 * Gives the member's record as it stands, for who is about to change it. After a save this waits for the new ids: a row that
 * is sent without its id would be made a second time.
 */
export function useReadMemberRecord(): () => Promise<MemberProfileResult> {
  const queryClient = useQueryClient();
  const memberIdentifier = useCredentials().user?.membership_number ?? '';
  const params = { ...getDefaultMemberProfileParams(useAppSelector(selectLanguage)), memberIdentifier };
  return () => queryClient.fetchQuery({ ...getMemberProfileQueryConfig(params, true), networkMode: 'always' });
}
