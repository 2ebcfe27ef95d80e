import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { findFirstClosedDate } from './dateAvailability';
import { useApplyDates } from './useApplyDates';
import { useAvailabilityData } from './useAvailabilityData';
import { useCalendarRate } from './useCalendarRate';
import { useGetCalendarRetrieve } from './useGetCalendarRetrieve';
import { useMarkedDates } from './useMarkedDates';
import { usePricingCalendarEvents } from './usePricingCalendarEvents';
import { useRateOutcome } from './useRateOutcome';

/** The nights that can be chosen, what they cost, and what a tap on one does. */
export function usePricingCalendar() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.PricingCalendar>>();
  const { isReady, keepRate } = useCalendarRate(params?.fromModifyReservation === true);
  const { error, ...request } = useGetCalendarRetrieve(isReady);
  useRateOutcome({ ...request, error, isLoading: !isReady || request.isLoading });
  const applyDates = useApplyDates(params);
  const { reportApply } = usePricingCalendarEvents();
  const { markedDates, pressDay, firstDate, lastDate, days, minLOSActive } = useMarkedDates();
  const { isStayOpen, ...prices } = useAvailabilityData(request, markedDates);

  const { dateAvailabilityMap } = prices;
  const isChoosingCheckOut = firstDate !== '' && lastDate === '';
  const lastCheckOut = isChoosingCheckOut ? findFirstClosedDate(firstDate, dateAvailabilityMap) : undefined;

  const apply = () => {
    const dates = { startDate: firstDate, endDate: lastDate };
    reportApply(dates);
    keepRate();
    applyDates(dates);
  };

  return {
    ...request,
    ...prices,
    markedDates,
    firstDate,
    lastDate,
    minLOSActive,
    pressDay: (day: string) => pressDay(day, dateAvailabilityMap),
    /** The nights that can be applied; 0 while the stay isn't complete, or when one of them is full. */
    days: isStayOpen ? days : 0,
    apply,
    /** Which days can be pressed. While the check-out is being chosen, none before the check-in. */
    rules: {
      minDate: isChoosingCheckOut ? firstDate : undefined,
      maxDate: lastCheckOut,
      isDayClosed: (day: string) => day !== (lastCheckOut ?? lastDate) && !dateAvailabilityMap[day]?.price,
    },
  };
}
