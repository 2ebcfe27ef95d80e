import type { MemberAlias, MemberAliasUpdate } from '@/services/member/types';

/** Whoever earns a partner's miles has an alias of this type: the number in the partner's programme. */
const PARTNER_PREFERRED_TYPE_CODE = 'PartnerPreferred';

export interface EarningChoices {
  earningType: 'points' | 'miles';
  /** The partner and the member's number there; both "" for points. */
  airlineCode: string;
  membershipNumber: string;
}

type Aliases = readonly MemberAlias[] | null | undefined;

export const findPartnerAlias = (aliases: Aliases): MemberAlias | undefined =>
  aliases?.find(({ typeCode }) => typeCode === PARTNER_PREFERRED_TYPE_CODE);

export function readEarningChoices(aliases: Aliases): EarningChoices {
  const partner = findPartnerAlias(aliases);
  return {
    earningType: partner ? 'miles' : 'points',
    airlineCode: partner?.partnerProgramCode ?? '',
    membershipNumber: partner?.alias ?? '',
  };
}

/** What makes the choice true for a member who has this alias; nothing when it is true already. */
export function buildAliasUpdate(
  { earningType, airlineCode, membershipNumber }: EarningChoices,
  memberAliasId: number | null | undefined,
): MemberAliasUpdate | undefined {
  const typeCode = PARTNER_PREFERRED_TYPE_CODE;
  if (earningType === 'miles') {
    // A blank that was pasted with the number would send the miles to nobody.
    const partner = { typeCode, partnerProgramCode: airlineCode, alias: membershipNumber.trim() };
    return memberAliasId
      ? { method: 'update', memberAliasId, ...partner }
      : { method: 'add', memberAliasId: null, ...partner };
  }
  return memberAliasId ? { method: 'delete', memberAliasId, typeCode } : undefined;
}
