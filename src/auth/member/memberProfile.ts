import type {
  EarningTier,
  MemberAddress,
  MemberAlias,
  MemberCurrency,
  MemberEmail,
  MemberPhone,
  MemberPreference,
  MemberProfileResponse,
  MemberProfileResult,
  MemberTier,
  PointExpiry,
} from '@/services/member/types';
import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';
import type { GuestForm } from '@/store/types/guest';

/** The member's points; nothing when the profile doesn't tell them. */
export const getAvailablePoints = ({ currencies }: Pick<MemberProfileResult, 'currencies'>): number | undefined =>
  currencies?.find(({ typeCode }) => typeCode === MemberProfileCodes.POINTS)?.available;

/** What a booking wants to know of its guest. */
export type ProfileData = Omit<GuestForm, 'phoneCountryCode'>;

type Profile = Partial<Pick<MemberProfileResponse, 'firstName' | 'lastName' | 'addresses' | 'emails' | 'phones'>>;

export const findHomeAddress = ({ addresses }: Profile): MemberAddress | undefined =>
  addresses?.find(({ typeCode }) => typeCode === 'Home');

/** The home address counts, or the first one when none is marked so. What the profile lacks is an empty text. */
export function extractProfileData(profile: Profile | null | undefined): ProfileData {
  const address = findHomeAddress(profile ?? {}) ?? profile?.addresses?.[0];
  return {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    address: address?.address1 ?? '',
    city: address?.city ?? '',
    stateProvince: address?.stateCode ?? '',
    country: address?.countryCode ?? '',
    zipCode: address?.zip ?? '',
    email: profile?.emails?.[0]?.email ?? '',
    phone: profile?.phones?.[0]?.phoneNumber ?? '',
  };
}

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

/** The rows by which the member has allowed text messages about offers. */
export const findSmsConsents = (preferences: MemberPreference[] | null | undefined): MemberPreference[] =>
  (preferences ?? []).filter(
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
  isSmsOptInEnabled: findSmsConsents(profile.preferences).length > 0,
});
