import { DateUtils } from '@/content/dates/DateUtils';
import type { RateTax } from '@/services/availability/types';

/** One day's charges. One that counts twice that day stands there twice. */
export interface TaxDateGroup {
  /** "yyyy-MM-dd". */
  date: string;
  taxes: RateTax[];
}

/** When a charge is due: of a stay that is booked some of it may be missing. */
interface Due {
  effectiveDate?: string;
  expireDate?: string;
  chargeFrequency?: string | number;
}

const ONCE_PER_STAY = '12';

const getTimesPerDay = ({ chargeFrequency }: Due): number => Number.parseInt(String(chargeFrequency), 10) || 1;

/** The days on which a charge is due, each as often as it is due then. None when its dates can't be read. */
function listDueDays(charge: Due): string[] {
  const first = DateUtils.parseDate(charge.effectiveDate ?? '');
  const last = DateUtils.parseDate(charge.expireDate ?? '');
  if (!(first <= last)) return [];
  if (String(charge.chargeFrequency) === ONCE_PER_STAY) return [DateUtils.formatDate(first)];
  const times = Math.max(0, getTimesPerDay(charge));
  return DateUtils.createRange(DateUtils.diff(first, last).days, first).flatMap((day) =>
    Array<string>(times).fill(DateUtils.formatDate(day)),
  );
}

export const countDueDays = (charge: Due): number => listDueDays(charge).length;

/** The charges of a stay day by day, those of one day by their names. */
export function groupTaxesByDate(taxes: readonly RateTax[]): TaxDateGroup[] {
  const days = new Map<string, RateTax[]>();
  for (const charge of taxes) {
    for (const date of listDueDays(charge)) days.set(date, [...(days.get(date) ?? []), charge]);
  }
  return [...days]
    .map(([date, charges]) => ({
      date,
      taxes: charges.sort((a, b) => (a.name ?? '').localeCompare(b.name ?? '')),
    }))
    .sort((a, b) => (a.date < b.date ? -1 : 1));
}

export const sumTaxes = (groups: readonly TaxDateGroup[]): number =>
  groups.flatMap(({ taxes }) => taxes).reduce((total, { amount }) => total + Number(amount), 0);
