import { readSetCookie } from '@/platform/headers/nameRequestHeaders';
import { settings } from '@/platform/settings/settings';

import { apiClient } from '../http/registry';

/** Where the device's network is, as the company's web site sees it. */
export interface GeoLocation {
  countryCode?: string;
  regionCode?: string;
}

export const geoService = {
  /** Only the web site's production host answers with the country's cookies. */
  async fetchGeoLocation(language: string): Promise<GeoLocation> {
    const file = `${encodeURIComponent(language.toLowerCase())}.json`;
    const { headers } = await apiClient.get(`${settings.webHosts.prod}/content/zan/i18n11/${file}`);
    const location = parseGeoCookies(readSetCookie(headers));
    console.info('[GeoLocation]', location.countryCode, location.regionCode);
    return location;
  },
};

/** Reads the codes from one text or a list of cookies. */
export function parseGeoCookies(header: unknown): GeoLocation {
  const text = Array.isArray(header) ? header.join(', ') : header;
  if (typeof text !== 'string') return {};
  return { countryCode: findCookie(text, 'country_code'), regionCode: findCookie(text, 'region_code') };
}

const findCookie = (text: string, name: string): string | undefined =>
  new RegExp(`(?:^|[;,\\s])${name}=([^;,\\s]+)`).exec(text)?.[1];
