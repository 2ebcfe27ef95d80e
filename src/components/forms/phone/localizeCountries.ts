import { PHONE_COUNTRIES, type PhoneCountry } from './countries';

export interface LocalizedCountry extends PhoneCountry {
  localizedName: string;
}

type CountryNames = Record<string, string | string[]>;
type NamesFile = { default: { countries: CountryNames } };

/** The company's languages. A file is loaded only where a list in its language is shown. */
const nameFiles: Record<string, () => Promise<NamesFile>> = {
  de: () => import('i18n-iso-countries/langs/de.json'),
  el: () => import('i18n-iso-countries/langs/el.json'),
  es: () => import('i18n-iso-countries/langs/es.json'),
  fr: () => import('i18n-iso-countries/langs/fr.json'),
  ko: () => import('i18n-iso-countries/langs/ko.json'),
  pt: () => import('i18n-iso-countries/langs/pt.json'),
  tr: () => import('i18n-iso-countries/langs/tr.json'),
  zh: () => import('i18n-iso-countries/langs/zh.json'),
};

/** In the table's order, whatever the language: the two countries of most guests come first. */
const localize = (names: CountryNames): LocalizedCountry[] =>
  PHONE_COUNTRIES.map((row) => ({ ...row, localizedName: [names[row.abbrev]].flat()[0] || row.country }));

export const englishCountries = localize({});
const lists = new Map([['en', englishCountries]]);

/** The list of a language, once it is there. */
export const getLocalizedCountries = (languageRoot: string): LocalizedCountry[] | undefined => lists.get(languageRoot);

/** Makes the list of a language. Without names for it, or when they can't be had, the English ones stand in. */
export async function loadLocalizedCountries(languageRoot: string): Promise<LocalizedCountry[]> {
  const load = Object.hasOwn(nameFiles, languageRoot) ? nameFiles[languageRoot] : undefined;
  try {
    if (load && !lists.has(languageRoot)) lists.set(languageRoot, localize((await load()).default.countries));
  } catch {
    // Asked for again the next time that a list is shown.
  }
  return lists.get(languageRoot) ?? englishCountries;
}
