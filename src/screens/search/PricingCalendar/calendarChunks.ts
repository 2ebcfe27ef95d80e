import type { StayDates } from '@/booking/dates/stayDates';
import { DateUtils } from '@/content/dates/DateUtils';
import { toDateString } from '@/screens/search/shared/calendar/markedDates';

const MONTHS = 12;
const MONTHS_PER_CHUNK = 3;

/** A year is asked for in quarters at the same time. They meet on a day that both contain. */
export const getCalendarChunks = (firstDay: string, today: string): StayDates[] =>
  Array.from({ length: MONTHS / MONTHS_PER_CHUNK }, (_, index) => {
    const isLast = (index + 1) * MONTHS_PER_CHUNK === MONTHS;
    const move = (day: string, chunks: number) =>
      toDateString(DateUtils.add(day, { months: chunks * MONTHS_PER_CHUNK }));
    // Shortly after midnight the first day is yesterday; the calendar still reaches to a year from today.
    return { startDate: move(firstDay, index), endDate: move(isLast ? today : firstDay, index + 1) };
  });
