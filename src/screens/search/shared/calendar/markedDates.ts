import { getMinSelectableDate, type SameDayBookingConfig } from '@/booking/dates/sameDayBooking';
import { resolveStayDates, type StayDates } from '@/booking/dates/stayDates';
import { getDaysBetween } from '@/booking/dates/useDates';
import { DateUtils } from '@/content/dates/DateUtils';
import type { DateValue } from '@/content/dates/parseDate';
import { getToday } from '@/store/slices/bookingDates';

/** What a chosen day is to the stay. */
export interface Marking {
  selected: true;
  startingDay?: true;
  endingDay?: true;
  /** One of the nights that the check-in day asks for at least; the check-out is still to be chosen. */
  isMinLOSHighlight?: true;
}

/** The chosen days, "yyyy-MM-dd", in the order of the calendar: the first is the check-in. */
export type MarkedDates = Readonly<Record<string, Marking>>;

// Shared by all selections, so that a day whose mark stays the same isn't drawn again.
const checkInOnly: Marking = { selected: true, startingDay: true, endingDay: true };
const checkIn: Marking = { selected: true, startingDay: true };
const night: Marking = { selected: true };
const checkOut: Marking = { selected: true, endingDay: true };
const highlightedCheckIn: Marking = { selected: true, startingDay: true, isMinLOSHighlight: true };
const highlightedNight: Marking = { selected: true, isMinLOSHighlight: true };

export const toDateString = (date: DateValue): string => DateUtils.formatDate(date);

const addDays = (day: string, days: number): string => toDateString(DateUtils.add(day, { days }));

/** Every day from the first to the last, both included. */
export const generateInclusiveDateRange = (from: string, to: string): string[] =>
  Array.from({ length: getDaysBetween(from, to) + 1 }, (_, index) => addDays(from, index));

function markRange(from: string, to: string): MarkedDates {
  const days = generateInclusiveDateRange(from, to);
  return Object.fromEntries(
    days.map((day, index) => [day, index === 0 ? checkIn : index === days.length - 1 ? checkOut : night]),
  );
}

/** What a calendar opens with: the stay that the search form shows. */
export const getInitialMarkedDates = (stay: StayDates, config: SameDayBookingConfig): MarkedDates => {
  const { startDate, endDate } = resolveStayDates(stay, { today: getToday(), firstDay: getMinSelectableDate(config) });
  return markRange(startDate, endDate);
};

type GetMinLOS = (day: string) => number | undefined;

function markCheckIn(day: string, getMinLOS?: GetMinLOS): MarkedDates {
  const nights = getMinLOS?.(day) ?? 0;
  if (nights <= 0) return { [day]: checkInOnly };
  const days = Array.from({ length: nights }, (_, index) => addDays(day, index));
  return Object.fromEntries(days.map((date, index) => [date, index === 0 ? highlightedCheckIn : highlightedNight]));
}

/** With a minimum stay in force only a later check-out counts, and the check-in itself, which takes it back. */
function completeMinimumStay(marked: MarkedDates, first: string, day: string, getMinLOS: GetMinLOS): MarkedDates {
  if (day === first) return {};
  const earliestCheckOut = addDays(first, getMinLOS(first) || 1);
  return day >= earliestCheckOut ? markRange(first, day) : marked;
}

/**
 * The selection after a tap on a day: check-in, then check-out, then a new check-in. `getMinLOS` tells how many nights a
 * stay that begins on a day must have.
 */
export function generateRangeForDate(marked: MarkedDates, day: string, getMinLOS?: GetMinLOS): MarkedDates {
  const [first, ...others] = Object.keys(marked);
  if (getMinLOS && first && marked[first]?.isMinLOSHighlight) return completeMinimumStay(marked, first, day, getMinLOS);
  if (!first || others.length > 0 || day === first) return markCheckIn(day, getMinLOS);
  return day < first ? markRange(day, first) : markRange(first, day);
}

interface Selection {
  /** Empty while nothing is chosen. */
  checkIn: string;
  /** Empty until it is chosen. */
  checkOut: string;
  nights: number;
  /** The nights that the chosen check-in asks for, while the check-out is still to be chosen; else 0. */
  minimumStay: number;
}

export function readSelection(marked: MarkedDates): Selection {
  const days = Object.keys(marked);
  const first = days[0] ?? '';
  const last = days.at(-1) ?? '';
  const isComplete = last !== first && marked[last]?.endingDay === true;
  return {
    checkIn: first,
    checkOut: isComplete ? last : '',
    nights: isComplete ? days.length - 1 : 0,
    minimumStay: marked[first]?.isMinLOSHighlight ? days.length : 0,
  };
}
