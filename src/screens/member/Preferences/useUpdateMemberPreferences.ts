import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useReadMemberRecord } from '@/auth/member/useReadMemberRecord';
import { sendAsMember } from '@/auth/session/asMember';
import { getMemberNumber } from '@/auth/session/session';
import { loyaltyService } from '@/services/loyaltyService';
import { assertUpdated } from '@/services/member/memberAccount';
import type { MemberProfileResult, UpdateMemberProfileRequest } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

type Changes = Partial<
  Pick<UpdateMemberProfileRequest, 'preferences' | 'aliases' | 'firstName' | 'lastName' | 'emails' | 'phones'>
>;

interface Update {
  /** Gets the member's record as it stands now, with the ids of its rows. */
  getChanges: (record: MemberProfileResult) => Changes;
  /** The service's answer comes in it. */
  language?: string;
}

const profiles = { queryKey: [QueryKeys.GET_MEMBER_PROFILE] } as const;

/** The record with what the service has just accepted. Rows that are new to it get their ids with the next load. */
function applyChanges(record: MemberProfileResult, { preferences = [], aliases = [] }: Changes): MemberProfileResult {
  const codes = new Set(preferences.map((row) => row.preferenceRuleDetailCode));
  const types = new Set(aliases.map(({ typeCode }) => typeCode));
  const otherRows = (record.preferences ?? []).filter((row) => !codes.has(row.preferenceRuleDetailCode));
  const otherAliases = (record.aliases ?? []).filter(({ typeCode = '' }) => !types.has(typeCode));
  return {
    ...record,
    preferences: [...otherRows, ...preferences],
    aliases: [...otherAliases, ...aliases.filter(({ method }) => method !== 'delete')],
  };
}

/** Whether a record has all of it already. */
const hasChanges = (record: MemberProfileResult, { preferences = [], aliases = [] }: Changes): boolean =>
  preferences.every(({ preferenceRuleDetailCode: code, value }) => {
    const stored = record.preferences?.find((row) => row.preferenceRuleDetailCode === code);
    return (stored?.value ?? '') === value;
  }) &&
  aliases.every(({ method, typeCode, partnerProgramCode, alias }) => {
    const stored = record.aliases?.find((own) => own.typeCode === typeCode);
    return method === 'delete' ? !stored : stored?.partnerProgramCode === partnerProgramCode && stored?.alias === alias;
  });

/**
 * Writes choices into the member's record, and nothing else. All that shows the record has the new choices as soon as
 * they are accepted. A refusal is a failure, whatever its status.
 */
export function useUpdateMemberPreferences() {
  const queryClient = useQueryClient();
  const readRecord = useReadMemberRecord();

  const update = async ({ getChanges, language }: Update) => {
    const memberIdentifier = getMemberNumber() ?? '';
    const changes = getChanges(await readRecord(memberIdentifier));
    if (!changes.preferences?.length && !changes.aliases?.length) return;
    const request: UpdateMemberProfileRequest = {
      memberIdentifier,
      updateCustomer: false,
      updateEmail: false,
      updateAddress: false,
      updateAlias: Boolean(changes.aliases?.length),
      updatePreferences: Boolean(changes.preferences?.length),
      ...changes,
    };
    await sendAsMember(
      memberIdentifier,
      async () => assertUpdated(await loyaltyService.updateMemberPreferences(request, language)),
      async () => hasChanges(await readRecord(memberIdentifier), changes),
    );
    await queryClient.cancelQueries(profiles); // an answer from before would bring the old choices back
    queryClient.setQueriesData<MemberProfileResult>(profiles, (old) => old && applyChanges(old, changes));
  };
  const { mutateAsync } = useMutation({
    mutationFn: update,
    // Also after a failure: the service may have done it all, and only its answer got lost.
    onSettled: () => void queryClient.invalidateQueries(profiles),
    gcTime: 0, // it holds the member's name and address
  });
  return { updateMemberPreferences: mutateAsync };
}
