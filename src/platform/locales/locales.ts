import { getLocales } from 'expo-localization';

export interface DeviceLocale {
  languageTag: string;
  languageCode: string;
  regionCode: string;
  usesMetric: boolean;
}

/** The languages that the device's owner prefers, best first. */
export const getDeviceLocales = (): DeviceLocale[] =>
  getLocales().map((locale) => ({
    // Android adds its owner's regional preferences, as in "en-US-u-mu-celsius".
    languageTag: locale.languageTag.replace(/-u-.*/, ''),
    languageCode: locale.languageCode ?? '',
    regionCode: locale.regionCode ?? '',
    usesMetric: locale.measurementSystem !== 'us',
  }));
