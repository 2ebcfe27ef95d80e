import { useMemo } from 'react';

import { getPriceDisplayType } from '@/booking/rates/priceDisplay';

import { buildDateAvailabilityMap } from './dateAvailability';
import type { useGetCalendarRetrieve } from './useGetCalendarRetrieve';

type Answers = Pick<ReturnType<typeof useGetCalendarRetrieve>, 'entries' | 'unknownDates'>;

/** What the answers say of each day. */
export function useAvailabilityData({ entries, unknownDates }: Answers) {
  return {
    // A new one would draw every day again.
    dateAvailabilityMap: useMemo(() => buildDateAvailabilityMap(entries, unknownDates), [entries, unknownDates]),
    hasAnyMinLOS: entries.some(({ status }) => status === 'MinStay'),
    priceDisplayType: getPriceDisplayType(entries.find(({ status }) => status !== 'Close')),
  };
}
