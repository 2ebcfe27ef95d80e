import type { Locale } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { enCA } from 'date-fns/locale/en-CA';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { frCA } from 'date-fns/locale/fr-CA';
import { tr } from 'date-fns/locale/tr';
import { zhCN } from 'date-fns/locale/zh-CN';

import { DEFAULT_AEM_LOCALE, getLocaleRoot } from '../localeCodes';

/** Our date patterns set their own punctuation, so "janv." is shown as "janv". */
const withoutFullStops = (locale: Locale): Locale => {
  const { month, day } = locale.localize;
  return {
    ...locale,
    localize: {
      ...locale.localize,
      month: (...args) => month(...args).replace(/\.$/, ''),
      day: (...args) => day(...args).replace(/\.$/, ''),
    },
  };
};

const americanEnglish = withoutFullStops(enUS);

const byCode: Readonly<Record<string, Locale>> = {
  'en-ca': withoutFullStops(enCA),
  'fr-ca': withoutFullStops(frCA),
};

const byRoot: Readonly<Record<string, Locale>> = {
  es: withoutFullStops(es),
  de: withoutFullStops(de),
  tr: withoutFullStops(tr),
  zh: withoutFullStops(zhCN),
};

/** Names of months and days in the language, in American English where we have none. */
export const getLocaleByLanguage = (language?: string | null): Locale => {
  const code = (language ?? DEFAULT_AEM_LOCALE).trim();
  return byCode[code] ?? byRoot[getLocaleRoot(code)] ?? americanEnglish;
};
