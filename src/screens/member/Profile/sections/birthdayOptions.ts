import type { DropdownOption } from '@/components/forms/dropdown/types';

export const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

const LEAP_YEAR = 2000;

/** Without a month all 31, and without a year the 29th of February too. */
export const countDays = (month: string, year: string): number =>
  month ? new Date(Number(year) || LEAP_YEAR, Number(month), 0).getDate() : 31;

/** From the first to the last, up or down. */
export const listNumbers = (first: number, last: number): DropdownOption[] =>
  Array.from({ length: Math.abs(last - first) + 1 }, (_, index) => {
    const value = String(first + Math.sign(last - first) * index);
    return { label: value, value };
  });
