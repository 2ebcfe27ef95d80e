import type { StayDates } from '@/booking/dates/stayDates';
import { DateUtils } from '@/content/dates/DateUtils';
import { readDay } from '@/content/dates/writeDay';
import type { CalendarAvailability } from '@/services/availability/types';
import {
  generateInclusiveDateRange,
  type MarkedDates,
  toDateString,
} from '@/screens/search/shared/calendar/markedDates';

/** What a hotel asks for a night. */
interface DateAvailability {
  /** "Unknown" while it hasn't been loaded, or when that failed: it may well be free. */
  status: CalendarAvailability['status'] | 'Unknown';
  /** 0 when there is none. */
  price: number;
  /** Nights that a stay must have when it begins on this one. */
  minLOS?: number;
}

/** By day, "yyyy-MM-dd". */
export type DateAvailabilityMap = Readonly<Record<string, DateAvailability | undefined>>;

const readAmount = (text: string): number => Number(text) || 0;

const readNight = ({ status, amountToDisplay, quantity }: CalendarAvailability): DateAvailability => ({
  status,
  price: status === 'Close' ? 0 : readAmount(amountToDisplay),
  ...(status === 'MinStay' && { minLOS: readAmount(quantity) }),
});

const spread = (from: string, to: string, night: DateAvailability) =>
  generateInclusiveDateRange(from, to).map((day) => [day, night] as const);

/** Where two entries cover the same day, that which begins later counts. */
export function buildDateAvailabilityMap(
  entries: readonly CalendarAvailability[],
  unknownDates: readonly StayDates[] = [],
): DateAvailabilityMap {
  const known = entries
    .map((entry) => ({ from: readDay(entry.startDate), to: readDay(entry.endDate), entry }))
    .filter(({ from, to }) => from && to)
    .sort((a, b) => a.from.localeCompare(b.from));
  return Object.fromEntries([
    ...unknownDates.flatMap(({ startDate, endDate }) => spread(startDate, endDate, { status: 'Unknown', price: 0 })),
    ...known.flatMap(({ from, to, entry }) => spread(from, to, readNight(entry))),
  ]);
}

/** The last day is that of the check-out, whose night is no part of the stay. */
const getNights = (marked: MarkedDates): string[] => Object.keys(marked).slice(0, -1);

/** No night is known to be full. */
export const isStayOpen = (marked: MarkedDates, availability: DateAvailabilityMap): boolean =>
  getNights(marked).every((day) => availability[day]?.status === 'Unknown' || availability[day]?.price);

/** The lowest price of a night and the sum of all, 0 where there is none. A stay with a full night has no total. */
export function summarisePrices(marked: MarkedDates, availability: DateAvailabilityMap) {
  const nights = getNights(marked);
  const prices = nights.map((day) => availability[day]?.price ?? 0).filter((price) => price > 0);
  return {
    lowestPrice: prices.length > 0 ? Math.min(...prices) : 0,
    totalForStay: prices.length === nights.length ? prices.reduce((sum, price) => sum + price, 0) : 0,
  };
}

/** A stay can't begin where its own night can't be booked, nor one that the hotel asks for with it. */
export function canBeginStay(day: string, availability: DateAvailabilityMap): boolean {
  const { price, minLOS } = availability[day] ?? {};
  if (!price || !minLOS) return Boolean(price);
  const lastNight = toDateString(DateUtils.add(day, { days: minLOS - 1 }));
  return generateInclusiveDateRange(day, lastNight).every((night) => availability[night]?.price);
}

const DAYS_TO_SEARCH = 366;

/** The last possible check-out: a guest can leave on the morning before a night that can't be booked. */
export function findFirstClosedDate(checkIn: string, availability: DateAvailabilityMap): string | undefined {
  for (let days = 1; days <= DAYS_TO_SEARCH; days += 1) {
    const day = toDateString(DateUtils.add(checkIn, { days }));
    const status = availability[day]?.status;
    if (status === 'Close' || status === 'Unknown') return day;
  }
  return undefined;
}
