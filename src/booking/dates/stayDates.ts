import { getDayAfter } from '@/store/slices/bookingDates';

/** Days of the calendar, "yyyy-MM-dd", which compare as texts. */
export interface StayDates {
  startDate: string;
  endDate: string;
}

interface Calendar {
  today: string;
  /** Yesterday shortly after midnight, else today. */
  firstDay: string;
}

/**
 * The stay that the form shows and that is searched for: what was chosen, as far as the calendar still allows it. A stay
 * has at least one night.
 */
export function resolveStayDates({ startDate, endDate }: StayDates, { today, firstDay }: Calendar): StayDates {
  const start = startDate >= firstDay ? startDate : today;
  const end = endDate > start ? endDate : getDayAfter(start > today ? start : today);
  return { startDate: start, endDate: end };
}
