import type { MemberAddress, MemberProfileResponse } from '@/services/member/types';
import type { GuestForm } from '@/store/types/guest';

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
