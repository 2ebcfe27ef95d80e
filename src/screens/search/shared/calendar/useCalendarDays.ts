import { useToday } from '@/booking/dates/useCalendarDay';
import { useFirstDay } from '@/booking/dates/useSameDayBookingConfig';
import { DateUtils } from '@/content/dates/DateUtils';

import { toDateString } from './markedDates';
import { generateMonths } from './months';

export type DayState = '' | 'today' | 'disabled';

export interface DayRules {
  /** Days that can be chosen, "yyyy-MM-dd", both included. Without them: from tonight to a year ahead. */
  minDate?: string;
  maxDate?: string;
  isDayClosed?: (dateString: string) => boolean;
}

const MONTHS_AHEAD = 12;

/** The months to show, and what each of their days is today. */
export function useCalendarDays({ minDate, maxDate, isDayClosed }: DayRules) {
  const today = useToday();
  const firstDay = useFirstDay();
  const yearEnd = toDateString(DateUtils.add(today, { months: MONTHS_AHEAD }));
  const first = minDate ?? firstDay;
  const last = maxDate && maxDate < yearEnd ? maxDate : yearEnd;

  const getDayState = (day: string): DayState => {
    if (day < first || day > last || isDayClosed?.(day)) return 'disabled';
    return day === today ? 'today' : '';
  };
  return { months: generateMonths(firstDay, MONTHS_AHEAD), getDayState };
}
