import { queryOptions, useQueries, type UseQueryResult } from '@tanstack/react-query';

import type { StayDates } from '@/booking/dates/stayDates';
import { useToday } from '@/booking/dates/useCalendarDay';
import { useFirstDay } from '@/booking/dates/useSameDayBookingConfig';
import { CalendarRetrieveApiError, pickCalendarRetrieveError } from '@/services/availability/calendarErrors';
import type { CalendarRetrieveCriteria, CalendarRetrieveData } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { buildServiceError, getZorServiceErrorMessage } from '@/services/errors';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

import { getCalendarChunks } from './calendarChunks';
import { type CalendarCriteria, useCalendarCriteria } from './useCalendarCriteria';

const MINUTE_MS = 60_000;

/** The service answered that the hotel doesn't sell this rate: asking again would change nothing. */
const isRefusal = (error: unknown): boolean => error instanceof CalendarRetrieveApiError && !error.isHardError();

type Result = UseQueryResult<CalendarRetrieveData>;
const hasFailed = ({ data, isError, error }: Result): boolean => isError && !data && !isRefusal(error);

/** Outside the hook, so that the result stays the same until an answer changes. */
const combine = (results: Result[]) => ({
  answers: results.map(({ data }) => data),
  refusals: results.map(({ error }) => isRefusal(error)),
  isLoading: results.some(({ isFetching }) => isFetching),
  error: pickCalendarRetrieveError(results.map(({ error }) => error)),
  retries: results.filter(hasFailed).map(({ refetch }) => refetch),
});

/** A hook of its own: the compiler keeps nothing that is made before another hook and used after it. */
function useCalendarChunks() {
  const today = useToday();
  const firstDay = useFirstDay();
  return getCalendarChunks(firstDay, today);
}

/** An empty list is that of months which the hotel doesn't sell yet. Without any list the answer says nothing of them. */
async function fetchCalendar(criteria: CalendarRetrieveCriteria): Promise<CalendarRetrieveData> {
  const answer = await bookingService.getCalendarRetrieve(criteria);
  if (!answer.hotelStayAvailability) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
  return answer;
}

const getCalendarRetrieveQuery = (criteria: CalendarCriteria, startDate: string, endDate: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_CALENDAR_RETRIEVE, startDate, endDate, criteria],
    queryFn: () => fetchCalendar({ ...criteria, stayDateRangeStart: startDate, stayDateRangeEnd: endDate }),
    retry: false,
    staleTime: 5 * MINUTE_MS,
    gcTime: 0,
    ...failOffline,
  });

function useCalendarQueries(chunks: readonly StayDates[], criteria: CalendarCriteria, isEnabled: boolean) {
  return useQueries({
    queries: chunks.map(({ startDate, endDate }) => ({
      ...getCalendarRetrieveQuery(criteria, startDate, endDate),
      enabled: isEnabled && criteria.hotelCode !== '',
    })),
    combine,
  });
}

/**
 * A hotel's price for each night of the coming year. A hotel that doesn't sell the special rate is not a full one: then
 * these are its standard prices. Answers are dropped with the calendar, and with the special rate: prices change.
 */
export function useGetCalendarRetrieve(isEnabled: boolean) {
  const { standard, special } = useCalendarCriteria();
  const chunks = useCalendarChunks();
  const asked = useCalendarQueries(chunks, special ?? standard, isEnabled);
  const isRateMissing = special !== undefined && asked.refusals.every(Boolean);
  const usual = useCalendarQueries(chunks, standard, isEnabled && isRateMissing);
  const { answers, refusals, retries } = isRateMissing ? usual : asked;

  return {
    isLoading: asked.isLoading || usual.isLoading,
    entries: answers.flatMap((answer) => answer?.hotelStayAvailability ?? []),
    currencyCode: answers.find(Boolean)?.currencyCode || 'USD',
    unknownDates: chunks.filter((_, index) => !answers[index] && !refusals[index]),
    error: asked.error,
    isRateMissing,
    /** Prices of some months couldn't be loaded, which doesn't mean that the hotel is full. */
    hasFailed: retries.length > 0,
    retry: () => void Promise.all(retries.map((retry) => retry())),
  };
}
