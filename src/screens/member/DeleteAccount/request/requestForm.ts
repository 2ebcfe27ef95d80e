import type { MemberProfile } from '@/auth/member/memberProfile';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';

/** All that the request tells: what the member may correct, and who asks. */
export interface RequestForm {
  memberName: string;
  email: string;
  memberNumber: string;
  addressType: string;
  addressLine1: string;
  addressLine2: string;
  city: string;
  country: string;
  state: string;
  zipCode: string;
  phoneNumber: string;
  phoneType: string;
  phoneCountryCode: string;
  reason: string;
}

/**
 * A number with its plus sign says itself where it belongs, and is then shown as that country writes it. Any other is one of
 * the country in which the member lives.
 */
function splitPhone(phone: string, country: string): Pick<RequestForm, 'phoneNumber' | 'phoneCountryCode'> {
  const region = PhoneUtils.detectRegionCode(phone);
  if (!region) return { phoneNumber: phone, phoneCountryCode: country };
  return { phoneNumber: PhoneUtils.formatPhoneNumberWithCountryCode(phone, region), phoneCountryCode: region };
}

/** The form as the profile fills it. The number of who is signed in is known without one. */
export const toRequestForm = (profile: MemberProfile, memberNumber = ''): RequestForm => ({
  memberName: `${profile.firstName ?? ''} ${profile.lastName ?? ''}`.trim(),
  email: profile.firstEmail?.email ?? '',
  memberNumber: profile.accountNumber || memberNumber,
  addressType: profile.firstAddress?.typeCode || 'Home',
  addressLine1: profile.firstAddress?.address1 ?? '',
  addressLine2: profile.firstAddress?.address2 ?? '',
  city: profile.firstAddress?.city ?? '',
  country: profile.firstAddress?.countryCode || 'US',
  state: profile.firstAddress?.stateCode ?? '',
  zipCode: profile.firstAddress?.zip ?? '',
  ...splitPhone(profile.firstPhone?.phoneNumber ?? '', profile.firstAddress?.countryCode || 'US'),
  phoneType: profile.firstPhone?.typeCode || 'Mobile',
  reason: '',
});
