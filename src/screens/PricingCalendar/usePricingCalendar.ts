/*
 * Holds the state of the pricing calendar and derives the rest from it. Entries from the server
 * become a map of availability by date; together with the marked dates it yields the selection,
 * the prices and the days that can be pressed. A tap changes only the marked dates, and everything
 * else follows on the next render. Applying hands the finished range on to the booking.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import type { RouteParams } from '@/app/navigation/routeParams';
import type { Screens } from '@/app/navigation/screens';
import { useSameDayBookingConfig } from '@/booking/dates/useSameDayBookingConfig';
import { getEffectiveBookingDates } from '@/booking/rates/effectiveStay';
import { getPriceDisplayType } from '@/booking/rates/priceDisplay';
import {
  generateRangeForDate,
  getInitialMarkedDates,
  type MarkedDates,
  readSelection,
} from '@/screens/Calendar/shared/markedDates';
import { useAppStore } from '@/store/hooks';
import { selectEndDate, selectPropertyDates, selectStartDate } from '@/store/slices/bookingSlice';

import { buildDateAvailabilityMap, findFirstClosedDate, summarisePrices } from './availability';
import { useApplyDates } from './useApplyDates';
import { useCalendarRate } from './useCalendarRate';
import { useGetCalendarRetrieve } from './useGetCalendarRetrieve';
import { usePricingCalendarEvents } from './usePricingCalendarEvents';
import { useRateOutcome } from './useRateOutcome';

/**
 * Reads the store once, when the screen opens. Subscribing instead would be of no use, as the
 * marked dates go their own way from then on.
 */
function useInitialMarkedDates(): MarkedDates {
  const config = useSameDayBookingConfig();
  const store = useAppStore();
  const [marked] = useState(() => {
    const state = store.getState();
    const stored = { startDate: selectStartDate(state), endDate: selectEndDate(state) };
    return getInitialMarkedDates(
      getEffectiveBookingDates({ ...stored, propertyDates: selectPropertyDates(state) }),
      config,
    );
  });
  return marked;
}

/** The nights that can be chosen, what they cost, and what a tap on one does. */
export function usePricingCalendar() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.PricingCalendar>>();
  const { isReady, keepRate } = useCalendarRate(params?.fromModifyReservation === true);
  const { entries, unknownDates, error, ...request } = useGetCalendarRetrieve(isReady);
  // Waiting for the rate counts as loading, or an outcome would be told before any request was
  // made.
  useRateOutcome(!isReady || request.isLoading, error);
  const applyDates = useApplyDates(params);
  const { reportApply } = usePricingCalendarEvents();
  const initialMarkedDates = useInitialMarkedDates();
  const [markedDates, setMarkedDates] = useState(initialMarkedDates);

  // By hand: the compiler would build it anew with each selection, and that draws every day again.
  const availability = useMemo(() => buildDateAvailabilityMap(entries, unknownDates), [entries, unknownDates]);
  const selection = readSelection(markedDates);
  const { checkIn, checkOut, nights } = selection;
  // True only between the two taps. Before the first and after the second, no limits on the dates
  // apply.
  const isChoosingCheckOut = checkIn !== '' && checkOut === '';
  const lastCheckOut = isChoosingCheckOut ? findFirstClosedDate(checkIn, availability) : undefined;

  // A second tap on the first marked day clears the selection, so the check-in has to be the first
  // key of the marked dates. The updater form makes quick taps build on each other.
  const pressDay = (day: string) =>
    setMarkedDates((marked) =>
      day === Object.keys(marked)[0] ? {} : generateRangeForDate(marked, day, (date) => availability[date]?.minLOS),
    );

  const apply = () => {
    // Without a night there is no stay: nothing is reported, kept or applied.
    if (nights === 0) return;
    const dates = { startDate: checkIn, endDate: checkOut };
    reportApply(dates);
    keepRate();
    applyDates(dates);
  };

  return {
    ...request,
    ...selection,
    ...summarisePrices(markedDates, availability),
    availability,
    markedDates,
    pressDay,
    apply,
    /** Which days can be pressed. While the check-out is being chosen, none before the check-in. */
    rules: {
      minDate: isChoosingCheckOut ? checkIn : undefined,
      maxDate: lastCheckOut,
      // A day without a price is closed, and so is one that has no entry at all. The last
      // check-out is exempt, because its night isn't slept: with check-in on the 10th and
      // lastCheckOut on the 13th, the 13th can be pressed without a price, but the 12th can't.
      isDayClosed: (day: string) => day !== lastCheckOut && !availability[day]?.price,
    },
    hasMinimumStays: entries.some(({ status }) => status === 'MinStay'),
    priceDisplayType: getPriceDisplayType(entries.find(({ status }) => status !== 'Close')),
  };
}
