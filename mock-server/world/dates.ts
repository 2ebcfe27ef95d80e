/** Days are whole numbers since 1970-01-01, so that nights can be counted and compared without time zones. */

const DAY_MS = 86_400_000;

/** One search asks for the same few days thousands of times. */
function remember<Value>(compute: (day: number) => Value): (day: number) => Value {
  const known = new Map<number, Value>();
  return (day) => {
    const value = known.get(day) ?? compute(day);
    known.set(day, value);
    return value;
  };
}

export const toIso = remember((day) => new Date(day * DAY_MS).toISOString().slice(0, 10));

/** "07/09/2026": how bookings and calendars write a date. */
export const toSlashed = (day: number): string => toIso(day).replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1');

/** "07-09-2026": how availability repeats a requested range. */
export const toDashed = (day: number): string => toSlashed(day).replaceAll('/', '-');

/** "7/9/2026": how a nightly rate names its night. */
export const toShort = (day: number): string => toSlashed(day).replace(/\b0/g, '');

const yearFirst = /^(\d{4})-(\d{1,2})-(\d{1,2})(?!\d)/;
const monthFirst = /^(\d{1,2})[-/](\d{1,2})[-/](\d{4})$/;

/** Reads every form in which callers write a date; anything else, an impossible date included, gives nothing. */
export function parseDay(text: string | undefined): number | undefined {
  const trimmed = text?.trim() ?? '';
  const [, year, month, date] = yearFirst.exec(trimmed) ?? [];
  const [, otherMonth, otherDate, otherYear] = monthFirst.exec(trimmed) ?? [];
  const time = Date.UTC(Number(year ?? otherYear), Number(month ?? otherMonth) - 1, Number(date ?? otherDate));
  if (Number.isNaN(time)) return undefined;
  const isRealDate = new Date(time).getUTCDate() === Number(date ?? otherDate);
  return isRealDate ? time / DAY_MS : undefined;
}

/** 0 is Sunday. */
export const getWeekday = (day: number): number => (((day + 4) % 7) + 7) % 7;

export const getMonth = remember((day) => new Date(day * DAY_MS).getUTCMonth());

/** The day that it is on this machine's clock and in its time zone, as guests of the app see it. */
export function getLocalDay(now: Date = new Date()): number {
  return Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / DAY_MS;
}
