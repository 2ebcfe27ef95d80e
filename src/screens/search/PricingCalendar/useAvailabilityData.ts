import { useMemo } from 'react';

import { getPriceDisplayType } from '@/booking/rates/priceDisplay';
import type { MarkedDates } from '@/screens/search/shared/calendar/markedDates';

import { buildDateAvailabilityMap, isStayOpen, summarisePrices } from './dateAvailability';
import type { useGetCalendarRetrieve } from './useGetCalendarRetrieve';

type Answers = Pick<ReturnType<typeof useGetCalendarRetrieve>, 'entries' | 'unknownDates'>;

/** What the answers say of each day, and of the chosen nights together. */
export function useAvailabilityData({ entries, unknownDates }: Answers, markedDates: MarkedDates) {
  // By hand: the compiler would build it anew with each selection, and that draws every day again.
  const dateAvailabilityMap = useMemo(() => buildDateAvailabilityMap(entries, unknownDates), [entries, unknownDates]);
  return {
    dateAvailabilityMap,
    ...summarisePrices(markedDates, dateAvailabilityMap),
    isStayOpen: isStayOpen(markedDates, dateAvailabilityMap),
    hasAnyMinLOS: entries.some(({ status }) => status === 'MinStay'),
    priceDisplayType: getPriceDisplayType(entries.find(({ status }) => status !== 'Close')),
  };
}
