import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';

const HOTEL = '🏨';

/** The glyph of the amenity font for a name of the app configuration, which writes it as `\uE001`. */
export function getUnicodeCharacter(name: string, fallbackName = 'check-in-out'): string {
  const entries = getAppConfigSnapshot().unicodeCharacters;
  const value = [name, fallbackName].map((key) => entries.find((one) => one.name === key)?.value).find(Boolean);
  const code = Number.parseInt(value?.slice(2) ?? '', 16);
  return Number.isNaN(code) ? HOTEL : String.fromCodePoint(code);
}
