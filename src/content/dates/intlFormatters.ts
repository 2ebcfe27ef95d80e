import { toFormatterLocale } from '../localeCodes';

const formatters = new Map<string, Intl.DateTimeFormat>();

/** The platform's date formatters are slow to make and lists need many, so each is made once. */
export const getDateFormatter = (locale: string, options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat => {
  const key = `${locale}|${JSON.stringify(options)}`;
  let formatter = formatters.get(key);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat(toFormatterLocale(locale), options);
    formatters.set(key, formatter);
  }
  return formatter;
};
