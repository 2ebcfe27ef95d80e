import { toDialableNumber } from '@/auth/member/toDialableNumber';
import { getPhoneRegion } from '@/content/phoneNumbers/getPhoneRegion';
import type { GuestForm } from '@/store/types/guest';

/** Without its country's code a number from elsewhere would be read as one of the country in the address. */
function writePhone({ phone = '', phoneCountryCode, country }: Partial<GuestForm>): string {
  if (!phoneCountryCode || phoneCountryCode === (country || 'US')) return phone;
  return toDialableNumber(phone, getPhoneRegion(phoneCountryCode)) || phone;
}

/** Who comes, in the order in which the service reads it. Look-ups ask for names without blanks around them. */
export const describeGuest = (guest: Partial<GuestForm> | null | undefined) => ({
  customerFirstName: guest?.firstName?.trim() ?? '',
  customerLastName: guest?.lastName?.trim() ?? '',
  customerAddress: guest?.address ?? '',
  customerCity: guest?.city ?? '',
  customerStateCode: guest?.stateProvince ?? '',
  customerCountryCode: guest?.country ?? '',
  customerPostalCode: guest?.zipCode ?? '',
  customerEmail: guest?.email ?? '',
  customerPhone: writePhone(guest ?? {}),
});
