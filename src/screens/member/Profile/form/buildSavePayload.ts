import { findSmsConsents, type MemberProfile } from '@/auth/member/memberProfile';
import { toE164 } from '@/screens/member/shared/phone/phoneFields';
import type { MemberAddress, MemberEmail, MemberPreference, UpdateMemberProfileRequest } from '@/services/member/types';

import { hasAddressContent, isAddressChanged, type ProfileFormValues } from './profileForm';

/** A new number, which counts only once its owner has typed the code that was sent to it. */
export interface PhoneChangeData {
  phoneNumber: string;
  typeCode: string;
  memberPhoneId?: number;
}

export interface SaveOrder {
  payload: UpdateMemberProfileRequest;
  phoneChangeData: PhoneChangeData | null;
  /** Whether there is anything to save beside the number. */
  hasProfileChanges: boolean;
}

export interface SaveSource {
  values: ProfileFormValues;
  /** The form as the member found it. What is the same there was not touched, and stays as it is stored. */
  filled: ProfileFormValues;
  profile: MemberProfile;
  /** A number that was stored without the leave for text messages having been taken back. */
  phoneToOptOut: string;
}

function findPhoneChange({ values, filled, profile }: SaveSource): PhoneChangeData | null {
  const phoneNumber = toE164(values);
  if (phoneNumber === toE164(filled) && values.phoneType === filled.phoneType) return null;
  return { phoneNumber, typeCode: values.phoneType, memberPhoneId: profile.firstPhone?.memberPhoneId };
}

function writeBirthDate({ birthdayYear, birthdayMonth, birthdayDay }: ProfileFormValues): string | undefined {
  if (!birthdayYear || !birthdayMonth || !birthdayDay) return undefined;
  return [birthdayYear.padStart(4, '0'), birthdayMonth.padStart(2, '0'), birthdayDay.padStart(2, '0')].join('-');
}

function findAddressChange({ values, filled, profile }: SaveSource): MemberAddress | undefined {
  if (!hasAddressContent(values) || !isAddressChanged(values, filled)) return undefined;
  const read = (name: keyof ProfileFormValues) => (values[name] === filled[name] ? filled[name] : values[name].trim());
  return {
    memberAddressId: profile.firstAddress?.memberAddressId,
    typeCode: read('addressType'),
    address1: read('addressLine1'),
    address2: read('addressLine2'),
    city: read('city'),
    countryCode: read('country'),
    stateCode: read('state'),
    zip: read('zipCode'),
    order: profile.firstAddress?.order ?? 0,
  };
}

const writeEmail = (email: string, stored?: MemberEmail): MemberEmail => ({
  memberEmailId: stored?.memberEmailId,
  email,
  typeCode: stored?.typeCode || 'Home',
  order: stored?.order ?? 1,
});

/** Text messages were allowed for the old number only. */
const takeBack = (consent: MemberPreference): MemberPreference => ({
  memberPreferenceId: consent.memberPreferenceId ?? null,
  preferenceRuleCode: consent.preferenceRuleCode,
  preferenceRuleDetailCode: consent.preferenceRuleDetailCode,
  value: 'false',
});

/** The number was stored, but what should have followed failed. */
export const isOptOutDue = ({ filled, profile, phoneToOptOut }: Omit<SaveSource, 'values'>): boolean =>
  phoneToOptOut !== '' && phoneToOptOut === toE164(filled) && findSmsConsents(profile.preferences).length > 0;

/** What the member has changed, as the services want to hear it. */
export function buildSavePayload(source: SaveSource): SaveOrder {
  const { values, filled, profile } = source;
  const phoneChangeData = findPhoneChange(source);
  const birthDate = writeBirthDate(values);
  const address = findAddressChange(source);
  const isEmailChanged = values.email !== filled.email.trim();
  const email = isEmailChanged ? values.email : profile.firstEmail?.email || values.email;
  const hasNewPhone = phoneChangeData !== null || isOptOutDue(source);
  const preferences = hasNewPhone ? findSmsConsents(profile.preferences).map(takeBack) : [];
  return {
    payload: {
      memberIdentifier: profile.accountNumber ?? '',
      firstName: profile.firstName,
      lastName: profile.lastName,
      updateCustomer: birthDate !== undefined,
      updateAddress: address !== undefined,
      updateAlias: false,
      updatePreferences: preferences.length > 0,
      updateEmail: true,
      updatePhone: false,
      emails: [writeEmail(email, profile.firstEmail)],
      ...(address && { addresses: [address] }),
      ...(preferences.length > 0 && { preferences }),
      ...(birthDate && { birthDate }),
    },
    phoneChangeData,
    hasProfileChanges:
      isEmailChanged || birthDate !== writeBirthDate(filled) || address !== undefined || preferences.length > 0,
  };
}
