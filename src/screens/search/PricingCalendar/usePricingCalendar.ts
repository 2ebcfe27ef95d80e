import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { canBeginStay, findFirstClosedDate, isStayOpen, summarisePrices } from './dateAvailability';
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
  const availability = useAvailabilityData(request);
  const { dateAvailabilityMap } = availability;
  const { markedDates, pressDay, firstDate, lastDate, days, minLOSActive } = useMarkedDates(dateAvailabilityMap);

  const isChoosingCheckOut = firstDate !== '' && lastDate === '';
  const lastCheckOut = isChoosingCheckOut ? findFirstClosedDate(firstDate, dateAvailabilityMap) : undefined;

  const isDayClosed = (day: string): boolean => {
    if (day === (lastCheckOut ?? lastDate)) return false;
    const canOnlyBegin = !isChoosingCheckOut && !markedDates[day];
    return canOnlyBegin ? !canBeginStay(day, dateAvailabilityMap) : !dateAvailabilityMap[day]?.price;
  };

  const apply = () => {
    const dates = { startDate: firstDate, endDate: lastDate };
    reportApply(dates);
    keepRate();
    applyDates(dates);
  };

  return {
    ...request,
    ...availability,
    ...summarisePrices(markedDates, dateAvailabilityMap),
    markedDates,
    firstDate,
    lastDate,
    minLOSActive,
    pressDay,
    /** The nights that can be applied; 0 while the stay isn't complete, or when one of them is full. */
    days: isStayOpen(markedDates, dateAvailabilityMap) ? days : 0,
    apply,
    /** Which days can be pressed. While the check-out is being chosen, none before the check-in. */
    rules: {
      minDate: isChoosingCheckOut ? firstDate : undefined,
      maxDate: lastCheckOut,
      isDayClosed,
    },
  };
}
