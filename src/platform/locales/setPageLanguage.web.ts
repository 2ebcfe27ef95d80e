/** Tells screen readers and hyphenation in which language the page is. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}

export const getPageLanguage = (): string => document.documentElement.lang;
