/** Phones know the language of an app by other means. */
export const setPageLanguage = (_language: string): void => undefined;
