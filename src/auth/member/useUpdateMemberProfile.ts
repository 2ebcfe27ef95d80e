import { useMutation, useQueryClient } from '@tanstack/react-query';

import { assertAccepted } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import type { UpdateMemberProfileRequest } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

import { type MemberProfile, parseMemberProfile } from './memberProfile';
import { useReadMemberRecord } from './useReadMemberRecord';

/** Makes a request of the member's record as it stands. */
export type GetProfileUpdate = (profile: MemberProfile) => UpdateMemberProfileRequest;

/** Changes the member's own record, and gives what was sent. Every screen then shows the new one. */
export function useUpdateMemberProfile() {
  const queryClient = useQueryClient();
  const readRecord = useReadMemberRecord();
  const { mutateAsync } = useMutation({
    mutationFn: async (getUpdate: GetProfileUpdate) => {
      const request = getUpdate(parseMemberProfile(await readRecord()));
      assertAccepted(await loyaltyService.updateMemberProfile(request));
      return request;
    },
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] }),
    gcTime: 0, // it holds the member's name and address
  });
  return { updateProfileAsync: mutateAsync };
}
