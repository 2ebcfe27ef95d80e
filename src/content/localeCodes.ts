/** The language that is always there: first language of a new app and default of every content request. */
export const DEFAULT_AEM_LOCALE = 'en-us';

/** Content locales that number and date formatting knows under another name. */
const intlLocales: Readonly<Record<string, string>> = { 'es-xl': 'es-419' };

export const sanitizeAemLocale = (code: string): string => code.trim();

/** The form in which two codes are compared. */
export const aemLocaleKey = (code: string): string => code.trim().toLowerCase();

export const getLocaleRoot = (code: string): string => aemLocaleKey(code).split(/[-_]/, 1)[0] ?? '';

export const toIntlLocale = (code: string): string => intlLocales[aemLocaleKey(code)] ?? code.trim();

/** Language, script and region. The platform's formatters throw at anything else. */
const formatterLocale = /^[a-z]{2,3}(-[a-z]{4})?(-([a-z]{2}|\d{3}))?$/i;

/** The locale for the platform's number and date formatters; American English for a code that they would refuse. */
export const toFormatterLocale = (code: string): string => {
  const locale = toIntlLocale(code).replaceAll('_', '-');
  return formatterLocale.test(locale) ? locale : 'en-US';
};

const hasSeparator = (code: string) => /[-_]/.test(code);

/** "en_US" and "en-us" come from two different systems of codes: they never stand for each other. */
const differBySeparator = (a: string, b: string) =>
  hasSeparator(a) && hasSeparator(b) && a.includes('_') !== b.includes('_');

export const localesMatch = (a: string, b: string): boolean => {
  if (aemLocaleKey(a) === aemLocaleKey(b)) return true;
  return !differBySeparator(a, b) && getLocaleRoot(a) === getLocaleRoot(b);
};

/** Offered, not called yet. */
export const isLocaleAvailable = (code: string, locales: readonly string[]): boolean =>
  locales.some((locale) => localesMatch(code, locale));

/** The offered locale that stands for the code: the same one, else the bare language, else its first relative. */
export const matchAemLocale = (code: string, locales: readonly string[]): string | undefined => {
  const key = aemLocaleKey(code);
  if (!key) return undefined;
  const same = locales.find((locale) => aemLocaleKey(locale) === key);
  if (same !== undefined) return same.trim();
  const root = getLocaleRoot(code);
  const relatives = locales.filter((locale) => getLocaleRoot(locale) === root && !differBySeparator(code, locale));
  const chosen = relatives.find((locale) => aemLocaleKey(locale) === root) ?? relatives[0];
  return chosen?.trim();
};

/** The services take the app's language as it is. */
export const toSharedLanguage = (language: string): string => language;
