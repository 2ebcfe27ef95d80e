import type {
  EarningTier,
  MemberAddress,
  MemberAlias,
  MemberCurrency,
  MemberEmail,
  MemberPhone,
  MemberPreference,
  MemberProfileResult,
  MemberTier,
  PointExpiry,
} from '@/services/member/types';
import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';

import { extractProfileData, findHomeAddress, type ProfileData } from './extractProfileData';

type Passed = Pick<
  MemberProfileResult,
  | 'accountNumber'
  | 'accountStatusCode'
  | 'birthDate'
  | 'enrollmentDateTime'
  | 'isCaesarsRewardsMember'
  | 'paymentCardAccounts'
>;

/** The signed-in member as screens read them. All fields are missing until the profile has come. */
export interface MemberProfile extends Partial<ProfileData>, Passed {
  currentTier?: MemberTier;
  /** "blue". */
  currentTierLevel?: string;
  /** Missing when there is no higher level to earn. */
  earningTier?: EarningTier;
  projectedTier?: MemberTier;
  nightsNeeded?: number;
  currencies?: MemberCurrency[] | null;
  pointsInfo?: MemberCurrency;
  pointExpiryInfo?: PointExpiry | null;
  /** Award nights that the balance buys, in points alone and in points plus cash. */
  numNivaroNights?: number;
  numTessaroNights?: number;
  preferences?: MemberPreference[] | null;
  emails?: MemberEmail[] | null;
  aliases?: MemberAlias[] | null;
  firstAddress?: MemberAddress;
  secondAddress?: MemberAddress;
  homeAddress?: MemberAddress;
  firstEmail?: MemberEmail;
  firstPhone?: MemberPhone;
  isPlenorPremier?: boolean;
  isMilitaryMember?: boolean;
  /** Has the paid subscription. */
  isZandoroRewardsCorvia?: boolean;
  isSmsOptInEnabled?: boolean;
}

const hasAllowedSms = (preferences: MemberPreference[] | null | undefined): boolean =>
  (preferences ?? []).some(
    ({ preferenceRuleCode, preferenceRuleDetailCode, value }) =>
      preferenceRuleCode === 'CP' && preferenceRuleDetailCode === MemberProfileCodes.CP_ZR_SMS && value === 'true',
  );

export const parseMemberProfile = (profile: MemberProfileResult): MemberProfile => ({
  ...extractProfileData(profile),
  accountNumber: profile.accountNumber,
  accountStatusCode: profile.accountStatusCode,
  birthDate: profile.birthDate,
  enrollmentDateTime: profile.enrollmentDateTime,
  currentTier: profile.currentTier,
  currentTierLevel: profile.currentTierLevel,
  earningTier: profile.earningTier,
  projectedTier: profile.projectedTier,
  nightsNeeded: profile.nightsNeeded,
  currencies: profile.currencies,
  pointsInfo: profile.pointsInfo,
  pointExpiryInfo: profile.pointExpiryInfo,
  numNivaroNights: profile.numNivaroNights,
  numTessaroNights: profile.numTessaroNights,
  preferences: profile.preferences,
  emails: profile.emails,
  aliases: profile.aliases,
  paymentCardAccounts: profile.paymentCardAccounts,
  firstAddress: profile.addresses?.[0],
  secondAddress: profile.addresses?.[1],
  homeAddress: findHomeAddress(profile),
  firstEmail: profile.emails?.[0],
  firstPhone: profile.phones?.[0],
  isPlenorPremier: profile.isPlenorPremier,
  isMilitaryMember: profile.isMilitaryMember,
  isCaesarsRewardsMember: profile.isCaesarsRewardsMember,
  isZandoroRewardsCorvia: profile.isZandoroRewardsCorvia,
  isSmsOptInEnabled: hasAllowedSms(profile.preferences),
});
