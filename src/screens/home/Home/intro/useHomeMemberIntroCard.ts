import { useMemberData } from '@/auth/member/useMemberData';

import { getMemberFigures } from '../../shared/memberCard/getMemberFigures';
import { useMemberMessage } from '../../shared/memberCard/useMemberMessage';

/** What the member's card says. Nothing until the member is known. */
export function useHomeMemberIntroCard() {
  const { memberProfile, isPending } = useMemberData();
  // A profile that can't be renewed still serves.
  const member = memberProfile.accountNumber ? memberProfile : undefined;
  const memberCardOffer = useMemberMessage(member);
  return {
    isLoading: isPending,
    card: member && {
      firstName: member.firstName ?? '',
      figures: getMemberFigures(member),
      isCorvia: member.isZandoroRewardsCorvia ?? false,
      isMilitaryMember: member.isMilitaryMember ?? false,
      memberCardOffer,
    },
  };
}
