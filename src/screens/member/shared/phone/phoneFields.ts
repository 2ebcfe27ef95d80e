import { parsePhoneNumberFromString } from 'libphonenumber-js/max';

import { CHINESE_REGIONS } from '@/components/forms/phone/countries';
import { dropFormerPrefix } from '@/content/phoneNumbers/dropFormerPrefix';
import { getPhoneRegion } from '@/content/phoneNumbers/getPhoneRegion';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';

/** A telephone number in a form: as its country writes it, and that country. */
export interface PhoneFields {
  phoneNumber: string;
  phoneCountryCode: string;
}

/** Whose numbers people have who live there. */
export const getHomeRegion = (country: string, state: string): string =>
  country === 'CN' && CHINESE_REGIONS.has(state) ? state : country;

/** A number with its plus sign says itself where it belongs; any other is one of the country in which the member lives. */
export function toPhoneFields(stored: string | undefined, country: string | undefined): PhoneFields {
  const number = dropFormerPrefix(stored);
  const phoneCountryCode = PhoneUtils.detectRegionCode(number) ?? (country || 'US');
  return { phoneCountryCode, phoneNumber: PhoneUtils.formatPhoneNumberWithCountryCode(number, phoneCountryCode) };
}

const parse = ({ phoneNumber, phoneCountryCode }: PhoneFields) =>
  parsePhoneNumberFromString(phoneNumber.replaceAll(/[^\d+]/g, ''), getPhoneRegion(phoneCountryCode) ?? 'US');

/** Countries that share a code share their numbers too: one of Toronto may be typed under the flag of the USA. */
export const isValidPhone = (phone: PhoneFields): boolean => parse(phone)?.isValid() ?? false;

/** "+14075550142", as services store it. Nothing for what is no number at all. */
export const toE164 = (phone: PhoneFields): string => parse(phone)?.number ?? '';
