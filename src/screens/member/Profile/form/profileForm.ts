import type { MemberProfile } from '@/auth/member/memberProfile';
import { type PhoneFields, toPhoneFields } from '@/screens/member/shared/phone/phoneFields';

/** What members may change. A part of the birthday that isn't chosen is an empty text, and so is whatever is unknown. */
export interface ProfileFormValues extends PhoneFields {
  email: string;
  phoneType: string;
  /** Without leading zeros. */
  birthdayMonth: string;
  birthdayDay: string;
  birthdayYear: string;
  addressType: string;
  addressLine1: string;
  addressLine2: string;
  city: string;
  country: string;
  state: string;
  zipCode: string;
}

/** "1984-05-17", perhaps with a time of day after it. */
function splitBirthDate(birthDate = ''): Pick<ProfileFormValues, 'birthdayMonth' | 'birthdayDay' | 'birthdayYear'> {
  const [birthdayYear = '', birthdayMonth = '', birthdayDay = ''] = birthDate
    .split('-')
    .map((part) => String(Number.parseInt(part, 10) || ''));
  return { birthdayYear, birthdayMonth, birthdayDay };
}

const read = (text?: string | null): string => text?.trim() ?? '';

/** Without white space around its texts, like the values that the form gives: a difference is one that somebody has made. */
export const toProfileForm = ({
  firstEmail,
  firstPhone,
  firstAddress,
  birthDate,
}: MemberProfile): ProfileFormValues => ({
  email: read(firstEmail?.email),
  ...toPhoneFields(firstPhone?.phoneNumber, firstAddress?.countryCode),
  phoneType: firstPhone?.typeCode || 'Mobile',
  ...splitBirthDate(birthDate),
  addressType: firstAddress?.typeCode || 'Home',
  addressLine1: read(firstAddress?.address1),
  addressLine2: read(firstAddress?.address2),
  city: read(firstAddress?.city),
  country: firstAddress?.countryCode || 'US',
  state: read(firstAddress?.stateCode),
  zipCode: read(firstAddress?.zip),
});

/** A country and a type alone are no address. */
export const hasAddressContent = (form: ProfileFormValues): boolean =>
  [form.addressLine1, form.addressLine2, form.city, form.state, form.zipCode].some(Boolean);

const ADDRESS_FIELDS = ['addressType', 'addressLine1', 'addressLine2', 'city', 'country', 'state', 'zipCode'] as const;

export const isAddressChanged = (form: ProfileFormValues, stored: ProfileFormValues): boolean =>
  ADDRESS_FIELDS.some((name) => form[name] !== stored[name]);
