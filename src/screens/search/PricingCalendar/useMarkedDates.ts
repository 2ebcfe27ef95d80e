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

import { canBeginStay, type DateAvailabilityMap } from './dateAvailability';

/** The selection after a tap. A tap on the check-in takes everything back. */
function generatePricingCalendarRange(marked: MarkedDates, day: string, dates: DateAvailabilityMap): MarkedDates {
  const { checkIn, checkOut } = readSelection(marked);
  if (day === checkIn) return {};
  const isCheckIn = checkIn === '' || checkOut !== '';
  if (isCheckIn && !canBeginStay(day, dates)) return marked; // a chosen night or check-out
  return generateRangeForDate(marked, day, (date) => dates[date]?.minLOS);
}

/** The search knows of no minimum stay. One that is too short becomes a tap on its check-in. */
function askForMinimumStay(marked: MarkedDates, dates: DateAvailabilityMap): MarkedDates {
  const { checkIn, nights } = readSelection(marked);
  const isTooShort = nights > 0 && nights < (dates[checkIn]?.minLOS ?? 0);
  return isTooShort ? generatePricingCalendarRange({}, checkIn, dates) : marked;
}

/** The nights that are chosen; at first those of the search. */
export function useMarkedDates(dates: DateAvailabilityMap) {
  const config = useSameDayBookingConfig();
  const store = useAppStore();
  const [markedDates, setMarkedDates] = useState(() => {
    const state = store.getState();
    const stored = { startDate: selectStartDate(state), endDate: selectEndDate(state) };
    const stay = getEffectiveBookingDates({ ...stored, propertyDates: selectPropertyDates(state) });
    return getInitialMarkedDates(stay, config);
  });
  const bookable = askForMinimumStay(markedDates, dates);
  if (bookable !== markedDates) setMarkedDates(bookable);
  const { checkIn, checkOut, nights, minimumStay } = readSelection(markedDates);
  return {
    markedDates,
    firstDate: checkIn,
    lastDate: checkOut,
    days: nights,
    minLOSActive: minimumStay,
    pressDay: (day: string) => setMarkedDates((marked) => generatePricingCalendarRange(marked, day, dates)),
  };
}
