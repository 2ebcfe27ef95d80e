import type { DateValues, Duration } from 'date-fns';
import { add } from 'date-fns/add';
import { addDays } from 'date-fns/addDays';
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth';
import { set } from 'date-fns/set';
import { startOfMonth } from 'date-fns/startOfMonth';
import { sub } from 'date-fns/sub';

import { noticeTimeZone } from '@/platform/timeZone/noticeTimeZone';

import * as comparisons from './compareDates';
import { getLocaleByLanguage } from './nameLanguages';
import { normalizeDateFormat, normalizeTimeFormat } from './normalizeDates';
import { type DateValue, fromFormat, fromISO, getTime, parseDate } from './parseDate';
import * as writers from './writeDates';

const operations = {
  ...comparisons,
  ...writers,
  getLocaleByLanguage,
  fromISO,
  fromFormat,
  parseDate,
  getTime,
  normalizeDateFormat,
  normalizeTimeFormat,

  /** The start and the `count` days after it. */
  createRange: (count: number, start: DateValue = new Date()): Date[] =>
    Array.from({ length: count + 1 }, (_, day) => addDays(parseDate(start), day)),

  add: (value: DateValue, duration: Duration): Date => add(parseDate(value), duration),
  subtract: (value: DateValue, duration: Duration): Date => sub(parseDate(value), duration),
  set: (value: DateValue, fields: DateValues): Date => set(parseDate(value), fields),

  getFirstDayOfMonth: (value: DateValue): Date => startOfMonth(parseDate(value)),
  getLastDayOfMonth: (value: DateValue): Date => lastDayOfMonth(parseDate(value)),
};

/**
 * Every date of the app is read, moved, compared and written here, in the device's time zone. Reading never throws;
 * writing an invalid date does. A language is a content locale such as "fr-ca".
 */
export const DateUtils: typeof operations & { readonly now: Date } = Object.defineProperty(
  operations as typeof operations & { now: Date },
  'now',
  // Written into the literal above, it would be read once for all: compiled spreads copy values.
  {
    get: () => {
      noticeTimeZone();
      return new Date();
    },
    enumerable: true,
  },
);
