import { type DeviceLocale, getDeviceLocales } from '@/platform/locales/locales';

import { aemLocaleKey, DEFAULT_AEM_LOCALE, matchAemLocale } from './localeCodes';

const getDeviceLocale = (): DeviceLocale | undefined => getDeviceLocales()[0];
const getDeviceLanguage = (): string => getDeviceLocale()?.languageTag.toLowerCase() ?? '';

/** English where it is offered, else the first language. */
const getFallback = (locales: readonly string[]): string =>
  (locales.find((locale) => aemLocaleKey(locale) === DEFAULT_AEM_LOCALE) ?? locales[0] ?? DEFAULT_AEM_LOCALE).trim();

/** What the device says of its owner's language, asked anew each time. */
export const localeUtils = {
  getDeviceLocale,
  getDeviceLanguage,
  /** Decides between miles and kilometres. */
  getIsUSLocale: (): boolean => getDeviceLanguage().endsWith('-us'),
  /** The offered language to start with. */
  resolveDefaultLanguage: (
    deviceLocale: Pick<DeviceLocale, 'languageTag'> | null | undefined,
    availableLocales: readonly string[],
  ): string => matchAemLocale(deviceLocale?.languageTag ?? '', availableLocales) ?? getFallback(availableLocales),
};
