import { type CountryCode, isSupportedCountry } from 'libphonenumber-js/max';

/**
 * Countries of the company's list that the phone-number library doesn't know under their key: parts and former names of
 * others, and places without numbers of their own. Their guests write numbers as the country here does.
 */
const regions: Record<string, CountryCode> = {
  AN: 'CW',
  AQ: 'NF',
  BU: 'MM',
  BV: 'NO',
  GS: 'FK',
  HM: 'NF',
  PN: 'NZ',
  TF: 'RE',
  TP: 'TL',
  We: 'US',
  WX: 'GB',
  WY: 'GB',
  XA: 'PS',
  XB: 'GB',
  XH: 'PS',
  XI: 'IO',
  YU: 'RS',
  ZR: 'CD',
};

/** The phone-number library's region for a country key, or nothing for one that is none. */
export function getPhoneRegion(key: string | null | undefined): CountryCode | undefined {
  if (!key) return undefined;
  return isSupportedCountry(key) ? key : regions[key];
}
