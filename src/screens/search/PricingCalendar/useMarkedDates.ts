import { useState } from 'react';

import { useSameDayBookingConfig } from '@/booking/dates/useSameDayBookingConfig';
import { getEffectiveBookingDates } from '@/booking/rates/effectiveStay';
import {
  generateRangeForDate,
  getInitialMarkedDates,
  type MarkedDates,
  readSelection,
} from '@/screens/search/shared/calendar/markedDates';
import { useAppStore } from '@/store/hooks';
import { selectEndDate, selectPropertyDates, selectStartDate } from '@/store/slices/bookingSlice';

import type { DateAvailabilityMap } from './dateAvailability';

/** The selection after a tap. A tap on the check-in takes everything back. */
function generatePricingCalendarRange(marked: MarkedDates, day: string, dates: DateAvailabilityMap): MarkedDates {
  if (day === Object.keys(marked)[0]) return {};
  // The chosen check-out before a closed night: no stay can begin there.
  if (day === readSelection(marked).checkOut && !dates[day]?.price) return marked;
  return generateRangeForDate(marked, day, (date) => dates[date]?.minLOS);
}

/** The nights that are chosen; at first those of the search. */
export function useMarkedDates() {
  const config = useSameDayBookingConfig();
  const store = useAppStore();
  const [markedDates, setMarkedDates] = useState(() => {
    const state = store.getState();
    const stored = { startDate: selectStartDate(state), endDate: selectEndDate(state) };
    const stay = getEffectiveBookingDates({ ...stored, propertyDates: selectPropertyDates(state) });
    return getInitialMarkedDates(stay, config);
  });
  const { checkIn, checkOut, nights, minimumStay } = readSelection(markedDates);
  return {
    markedDates,
    firstDate: checkIn,
    lastDate: checkOut,
    days: nights,
    minLOSActive: minimumStay,
    pressDay: (day: string, dates: DateAvailabilityMap) =>
      setMarkedDates((marked) => generatePricingCalendarRange(marked, day, dates)),
  };
}
