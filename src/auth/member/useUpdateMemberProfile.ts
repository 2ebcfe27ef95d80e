import { useMutation, useQueryClient } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';
import { assertUpdated } from '@/services/member/memberAccount';
import type { UpdateMemberProfileRequest } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

import { sendAsMember } from '../session/asMember';
import { type MemberProfile, parseMemberProfile } from './memberProfile';
import { useReadMemberRecord } from './useReadMemberRecord';

export interface ProfileUpdate {
  /** Whose profile it is. */
  memberNumber: string;
  /** Makes a request of the member's record as it stands. */
  getRequest: (profile: MemberProfile) => UpdateMemberProfileRequest;
  /** Whether a record holds all that was to be changed. */
  isDone: (profile: MemberProfile) => boolean;
}

/** Changes the member's own record, and gives what was sent. Every screen then shows the new one. */
export function useUpdateMemberProfile() {
  const queryClient = useQueryClient();
  const readRecord = useReadMemberRecord();
  const { mutateAsync } = useMutation({
    mutationFn: async ({ memberNumber, getRequest, isDone }: ProfileUpdate) => {
      const readProfile = async () => parseMemberProfile(await readRecord(memberNumber));
      const request = getRequest(await readProfile());
      await sendAsMember(
        memberNumber,
        async () => assertUpdated(await loyaltyService.updateMemberProfile(request)),
        async () => isDone(await readProfile()),
      );
      return request;
    },
    onSuccess: () => void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] }),
    gcTime: 0, // it holds the member's name and address
  });
  return { updateProfileAsync: mutateAsync };
}
