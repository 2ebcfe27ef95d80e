import type { ProfileData } from '@/auth/member/memberProfile';
import { getStatesByCountry } from '@/components/forms/states';
import { dropFormerPrefix } from '@/content/phoneNumbers/dropFormerPrefix';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';
import { defaultGuestInformationFields } from '@/store/slices/bookingSlice';
import type { GuestForm, GuestInformation } from '@/store/types/guest';

/** The nine fields that a guest fills in. */
export const guestFields = [
  'firstName',
  'lastName',
  'address',
  'city',
  'stateProvince',
  'country',
  'zipCode',
  'email',
  'phone',
] as const satisfies readonly (keyof ProfileData)[];

type Guest = Partial<ProfileData> | null | undefined;

/** Choices made beside the form don't count: who has only agreed to the terms has told nothing of themselves. */
export const isGuestEmpty = (guest: Guest): boolean =>
  guestFields.every((field) => {
    const text = guest?.[field]?.trim();
    return !text || (field === 'stateProvince' && text.toUpperCase() === 'NA' && !guest?.country?.trim());
  });

export const hasSameFields = (guest: GuestInformation | null, other: GuestInformation | null): boolean =>
  defaultGuestInformationFields.every((field) => (guest?.[field] ?? '') === (other?.[field] ?? ''));

export const checkProfileComplete = (guest: Guest): boolean =>
  guestFields.every((field) => Boolean(guest?.[field]?.trim()));

/** The member's own data as the form holds them, with the telephone number as its country writes it. */
export function toGuestForm(profile: Partial<ProfileData>): GuestInformation {
  const stored = dropFormerPrefix(profile.phone);
  const phoneCountryCode = PhoneUtils.detectRegionCode(stored) ?? profile.country ?? 'US';
  const fields = Object.fromEntries(guestFields.map((field) => [field, profile[field] ?? '']));
  const phone = PhoneUtils.formatPhoneNumberWithCountryCode(stored, phoneCountryCode);
  const hasNoStates = profile.country && getStatesByCountry(profile.country).length === 0;
  const stateProvince = profile.stateProvince || (hasNoStates ? 'NA' : '');
  return { ...fields, stateProvince, phone, phoneCountryCode };
}

/** What the form starts with. */
export function toFormValues(guest: GuestInformation | null | undefined): GuestForm {
  const phoneCountryCode = guest?.phoneCountryCode || guest?.country || 'US';
  const fields = Object.fromEntries(guestFields.map((field) => [field, guest?.[field] ?? '']));
  const phone = PhoneUtils.formatPhoneNumberWithCountryCode(guest?.phone, phoneCountryCode);
  return { ...(fields as unknown as GuestForm), phone, phoneCountryCode };
}
