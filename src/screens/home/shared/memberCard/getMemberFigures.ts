/*
 * Turns a member's profile into the ready-made strings and the colour that the member's card
 * shows. Missing values become a zero count or an empty level, so the card needs no checks of its
 * own.
 */
import { getAvailablePoints, type MemberProfile } from '@/auth/member/memberProfile';
import { formatPointsString } from '@/content/money/formatPointsString';
import { getDeviceLocales } from '@/platform/locales/locales';
import { getTierColor } from '@/screens/rewards/shared/memberTier';

/** What the member's card counts. */
export interface MemberFigures {
  points: string;
  memberLevel: string;
  freeNights: string;
  color: string;
}

/** Counts up to nine stand as wide as the others: "07". */
export const writeNights = (nights: number) => (nights > 0 && nights < 10 ? `0${nights}` : String(nights));

/**
 * An empty profile gives "0" points, "" as level and "0" nights; 7 nights become "07" and 10 stay
 * "10".
 */
export const getMemberFigures = (member: MemberProfile): MemberFigures => ({
  points: formatPointsString(getDeviceLocales()[0]?.languageTag ?? '', getAvailablePoints(member) ?? 0),
  memberLevel: member.currentTier?.description ?? '',
  freeNights: writeNights(member.numNivaroNights ?? 0),
  color: getTierColor(member.currentTier?.tierCode, member.currentTierLevel),
});
