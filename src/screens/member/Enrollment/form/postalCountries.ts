import { COUNTRIES } from '@/components/forms/phone/countries';

/** Guests of these countries tell their postal code; all others tell their city. */
export const POSTAL_ZIP_CODE_REQUIRED_COUNTRY_CODES: ReadonlySet<string> = new Set(['US', 'CA', 'MX', 'GB', 'UK']);

/** The code of a country that is given by its code or its English name. */
export function resolveCountryAbbrev(value?: string): string {
  if (!value) return '';
  const row = COUNTRIES.find(({ abbrev }) => abbrev === value) ?? COUNTRIES.find(({ country }) => country === value);
  return row?.abbrev ?? value;
}

export const isPostalZipCodeCountry = (value?: string): boolean =>
  POSTAL_ZIP_CODE_REQUIRED_COUNTRY_CODES.has(resolveCountryAbbrev(value).toUpperCase());
