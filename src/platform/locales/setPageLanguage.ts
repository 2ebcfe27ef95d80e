let pageLanguage = '';

/** Phones know the language of an app by other means; only pages within the app ask for it. */
export function setPageLanguage(language: string): void {
  pageLanguage = language;
}

export const getPageLanguage = (): string => pageLanguage;
