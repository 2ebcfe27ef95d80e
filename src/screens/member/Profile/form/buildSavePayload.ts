import { findSmsConsents, type MemberProfile } from '@/auth/member/memberProfile';
import { keepTyped } from '@/screens/member/shared/keepTyped';
import { toE164 } from '@/screens/member/shared/phone/phoneFields';
import type { MemberAddress, MemberEmail, MemberPreference, UpdateMemberProfileRequest } from '@/services/member/types';

import { hasAddressContent, isAddressChanged, type ProfileFormValues, toProfileForm } from './profileForm';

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
  /** The form as the member found it. What is the same there was not touched, and stays as it is stored by now. */
  filled: ProfileFormValues;
  profile: MemberProfile;
  /** A number that was stored without the leave for text messages having been taken back. */
  phoneToOptOut: string;
}

function findPhoneChange({ values, filled, profile }: SaveSource, form: ProfileFormValues): PhoneChangeData | null {
  if (toE164(values) === toE164(filled) && values.phoneType === filled.phoneType) return null;
  return { phoneNumber: toE164(form), typeCode: form.phoneType, memberPhoneId: profile.firstPhone?.memberPhoneId };
}

function writeBirthDate({ birthdayYear, birthdayMonth, birthdayDay }: ProfileFormValues): string | undefined {
  if (!birthdayYear || !birthdayMonth || !birthdayDay) return undefined;
  return [birthdayYear.padStart(4, '0'), birthdayMonth.padStart(2, '0'), birthdayDay.padStart(2, '0')].join('-');
}

const writeAddress = (form: ProfileFormValues, stored?: MemberAddress): MemberAddress => ({
  memberAddressId: stored?.memberAddressId,
  typeCode: form.addressType,
  address1: form.addressLine1,
  address2: form.addressLine2,
  city: form.city,
  countryCode: form.country,
  stateCode: form.state,
  zip: form.zipCode,
  order: stored?.order ?? 0,
});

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
export const isOptOutDue = ({ profile, phoneToOptOut }: Pick<SaveSource, 'profile' | 'phoneToOptOut'>): boolean =>
  phoneToOptOut !== '' &&
  phoneToOptOut === toE164(toProfileForm(profile)) &&
  findSmsConsents(profile.preferences).length > 0;

/** What the member has changed, as the services want to hear it. */
export function buildSavePayload(source: SaveSource): SaveOrder {
  const { profile } = source;
  const stored = toProfileForm(profile);
  const form = keepTyped(source.values, source.filled, stored);
  const phoneChangeData = findPhoneChange(source, form);
  const birthDate = writeBirthDate(form);
  const hasNewAddress = hasAddressContent(form) && isAddressChanged(form, stored);
  const hasNewPhone = phoneChangeData !== null || isOptOutDue(source);
  const preferences = hasNewPhone ? findSmsConsents(profile.preferences).map(takeBack) : [];
  return {
    payload: {
      memberIdentifier: profile.accountNumber ?? '',
      firstName: profile.firstName,
      lastName: profile.lastName,
      updateCustomer: birthDate !== undefined,
      updateAddress: hasNewAddress,
      updateAlias: false,
      updatePreferences: preferences.length > 0,
      updateEmail: true,
      updatePhone: false,
      emails: [writeEmail(form.email, profile.firstEmail)],
      ...(hasNewAddress && { addresses: [writeAddress(form, profile.firstAddress)] }),
      ...(preferences.length > 0 && { preferences }),
      ...(birthDate && { birthDate }),
    },
    phoneChangeData,
    hasProfileChanges:
      form.email !== stored.email || birthDate !== writeBirthDate(stored) || hasNewAddress || preferences.length > 0,
  };
}
