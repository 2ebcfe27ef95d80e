import { DateUtils } from '@/content/dates/DateUtils';

export const DAYS_IN_WEEK = 7;

export interface CalendarDayData {
  /** 1 to 31. */
  day: number;
  /** "yyyy-MM-dd". */
  dateString: string;
}

/** A place in a month's weeks, which may lie outside the month. */
export type MonthGridDay = CalendarDayData | null;

/** Weeks begin on Sunday in every language; the places before the first day and after the last one are empty. */
export type Week = MonthGridDay[];

export interface CalendarMonth {
  /** The month's first day, "yyyy-MM-dd". */
  dateString: string;
  weeks: Week[];
}

const pad = (value: number): string => String(value).padStart(2, '0');

const blanks = (count: number): null[] => Array.from({ length: count }, () => null);

/** `month` counts from 0. */
function generateDaysForMonth(year: number, month: number): Week[] {
  const before = new Date(year, month, 1).getDay();
  const dayCount = new Date(year, month + 1, 0).getDate();
  const days = Array.from({ length: dayCount }, (_, index) => ({
    day: index + 1,
    dateString: `${year}-${pad(month + 1)}-${pad(index + 1)}`,
  }));
  const weekCount = Math.ceil((before + dayCount) / DAYS_IN_WEEK);
  const cells = [...blanks(before), ...days, ...blanks(weekCount * DAYS_IN_WEEK - before - dayCount)];
  return Array.from({ length: weekCount }, (_, week) => cells.slice(week * DAYS_IN_WEEK, (week + 1) * DAYS_IN_WEEK));
}

/** The month of the day and the `futureScrollRange` months after it. */
export function generateMonths(firstDay: string, futureScrollRange: number): CalendarMonth[] {
  const first = DateUtils.fromISO(firstDay);
  return Array.from({ length: futureScrollRange + 1 }, (_, index) => {
    const month = new Date(first.getFullYear(), first.getMonth() + index, 1);
    return {
      dateString: DateUtils.formatDate(month),
      weeks: generateDaysForMonth(month.getFullYear(), month.getMonth()),
    };
  });
}

/** Where the day's month stands in the list, or -1. */
export const getMonthIndex = (months: readonly CalendarMonth[], day: string): number =>
  months.findIndex(({ dateString }) => dateString.slice(0, 7) === day.slice(0, 7));
