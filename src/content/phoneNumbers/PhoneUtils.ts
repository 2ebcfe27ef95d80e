import {
  AsYouType,
  getCountryCallingCode,
  parsePhoneNumberFromString,
  parsePhoneNumberWithError,
} from 'libphonenumber-js/max';

import { getPhoneRegion } from './getPhoneRegion';

type Text = string | null | undefined;

const isBlank = (number: Text): number is '' | null | undefined => !number?.trim();
const getDigits = (number: Text): string => (number ?? '').replaceAll(/\D/g, '');
const parse = (number: string, region?: Text) => parsePhoneNumberFromString(number, getPhoneRegion(region));

/** A number of another country is none of this one, but one that several countries share (+1 800) is each one's. */
function isValidIn(number: string, key: string): boolean {
  const region = getPhoneRegion(key) ?? getPhoneRegion(key.toUpperCase());
  const parsed = region && parsePhoneNumberFromString(number, region);
  if (!parsed || parsed.countryCallingCode !== getCountryCallingCode(region)) return false;
  parsed.country = region;
  return parsed.isValid();
}

/** Phone numbers as guests type and read them. What can't be read is given back as it is. */
export const PhoneUtils = {
  /** Whether the digits make a number of the country, whatever stands between them. Offered, not called yet. */
  isValidPhoneNumberForCountry(number: Text, countryCode: Text): boolean {
    const digits = getDigits(number);
    return digits !== '' && countryCode?.length === 2 && isValidIn(digits, countryCode);
  },

  /** The same for a number as written: one with a plus sign says itself where it belongs. */
  isPhoneValidForRegion: (number: Text, region?: Text): boolean =>
    !isBlank(number) && isValidIn(number, region || 'US'),

  getDigitCount: (number: Text): number => getDigits(number).length,

  /** The digits as the country writes them, as far as they go: for every change of a field's text. */
  formatPhoneNumber(number: Text, region: Text): string {
    const digits = getDigits(number);
    if (!digits) return '';
    return new AsYouType(getPhoneRegion(region)).input(digits) || digits;
  },

  /** "(212) 555-0100" */
  formatPhoneNumberWithCountryCode(number: Text, region: Text): string {
    if (isBlank(number)) return '';
    return number.length < 2 ? number : (parse(number, region)?.formatNational() ?? number);
  },

  /** "+1 212 555 0100" */
  formatPhoneNumberInternational(number: Text, region: Text): string {
    if (isBlank(number)) return '';
    return parse(number, region)?.formatInternational() ?? number;
  },

  /** The country of a number that is written with its plus sign. */
  detectRegionCode: (number: Text): string | undefined => (isBlank(number) ? undefined : parse(number)?.country),

  /** 49 for a German number. Throws for a text that can't be read as a number. */
  getRegionCodeFromPhoneNumber(number: Text, region: Text): number {
    if (isBlank(number)) return 1;
    return Number(parsePhoneNumberWithError(number, getPhoneRegion(region)).countryCallingCode);
  },

  /** The number without the plus sign and country code that it begins with. Throws as the above does. */
  replaceCountryCode(number: Text, region: Text): string {
    if (isBlank(number)) return '';
    return number.replace(`+${PhoneUtils.getRegionCodeFromPhoneNumber(number, region)}`, '');
  },
};
