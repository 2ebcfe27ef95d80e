import { DateUtils } from '@/content/dates/DateUtils';
import type { DateValue } from '@/content/dates/parseDate';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

type OptionalDate = DateValue | null | undefined;

export interface DateEntry {
  value?: OptionalDate;
  /** A pattern, or a function that writes the date itself. */
  format?: string | ((language: string, value: OptionalDate) => string);
}

function writeDate({ value, format }: DateEntry, language: string): string {
  if (typeof format === 'function') return format(language, value);
  if (value === undefined || value === null || Number.isNaN(DateUtils.getTime(value))) return '';
  return DateUtils.formatDate(value, format, language);
}

/** Writes each date in the guest's language; a date that is missing or can't be read is an empty text. */
export function useTranslatedDates<K extends string>(entries: Readonly<Record<K, DateEntry>>): Record<K, string> {
  const language = useAppSelector(selectLanguage);
  const names = Object.keys(entries) as K[];
  return Object.fromEntries(names.map((name) => [name, writeDate(entries[name], language)])) as Record<K, string>;
}
