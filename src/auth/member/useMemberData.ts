import { replaceEqualDeep } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { buildTokenDataMap } from '@/content/tokens/buildTokenDataMap';
import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';
import { setAvailablePoints, setProfileTokenData } from '@/store/slices/loyaltySlice';
import { store } from '@/store/store';

import type { MemberProfile } from './memberProfile';
import { emptyProfile, useParsedMemberData } from './useParsedMemberData';

/** Texts and prices read the balance and the member's tokens from the store, also before the next profile has come. */
function writeLoyaltyData(profile: MemberProfile): void {
  const points = profile.currencies?.find(({ typeCode }) => typeCode === MemberProfileCodes.POINTS)?.available;
  if (points !== undefined) store.dispatch(setAvailablePoints(points));
  const before = store.getState().loyalty.profileTokenData;
  const tokens = replaceEqualDeep(before, buildTokenDataMap(profile));
  if (tokens !== before) store.dispatch(setProfileTokenData(tokens));
}

/** The last loaded profile, the same record for as long as it says the same. Another member's is never shown. */
function useStableProfile(profile: MemberProfile, memberNumber: string | undefined): MemberProfile {
  const [kept, setKept] = useState({ profile, memberNumber });
  const previous = kept.memberNumber === memberNumber ? kept.profile : emptyProfile;
  const stable = profile === emptyProfile ? previous : replaceEqualDeep(previous, profile);
  if (stable !== kept.profile || memberNumber !== kept.memberNumber) setKept({ profile: stable, memberNumber });
  return stable;
}

/** The signed-in member: `memberProfile` changes only with its content, `latestMemberProfile` is the current answer. */
export function useMemberData() {
  const language = useAppSelector(selectLanguage);
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const { data: latestMemberProfile, ...query } = useParsedMemberData(language);
  const memberProfile = useStableProfile(latestMemberProfile, memberNumber);

  useEffect(() => {
    if (memberNumber && memberProfile !== emptyProfile) writeLoyaltyData(memberProfile);
  }, [memberNumber, memberProfile]);

  return {
    memberProfile,
    latestMemberProfile,
    /** Missing until a profile has come. */
    isZandoroRewardsCorvia: latestMemberProfile.isZandoroRewardsCorvia,
    ...query,
  };
}
