import { parsePhoneNumberFromString, type CountryCode } from 'libphonenumber-js/max';

/** "+12125550100", or nothing for what can't be read as a number of the region. */
export function toDialableNumber(number: string | null | undefined, region: string | null | undefined): string {
  if (!number?.trim() || !region) return '';
  return parsePhoneNumberFromString(number, region.toUpperCase() as CountryCode)?.number ?? '';
}
