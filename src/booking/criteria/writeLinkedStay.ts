import { DateUtils } from '@/content/dates/DateUtils';
import { getDayAfter } from '@/store/slices/bookingDates';
import {
  setAdults,
  setBookWithPoints,
  setChildAge,
  setChildren,
  setEndDate,
  setRoomCount,
  setStartDate,
} from '@/store/slices/bookingSlice';
import type { LinkParams } from '@/store/slices/deeplinkSlice';
import type { AppDispatch } from '@/store/store';

/** "03/14/2025" becomes "2025-03-14". */
export function convertDeepLinkDateToBookingDate(text: string): string | undefined {
  const date = DateUtils.fromFormat(text, 'MM/dd/yyyy');
  return DateUtils.isValid(date) ? DateUtils.formatDate(date) : undefined;
}

function writeDates({ checkInDate, checkOutDate }: LinkParams, dispatch: AppDispatch) {
  const [start, end] = [checkInDate, checkOutDate].map((date) =>
    typeof date === 'string' ? convertDeepLinkDateToBookingDate(date) : undefined,
  );
  // A check-out left over from the search before would make it a stay of any length.
  const endOrNextDay = end ?? (start && getDayAfter(start));
  if (start) dispatch(setStartDate(start));
  if (endOrNextDay) dispatch(setEndDate(endOrNextDay));
}

/** Writes dates, party and payment of a link over the present search. What the link doesn't tell stays. */
export function writeLinkedStay(params: LinkParams, dispatch: AppDispatch): void {
  const { adults, children, childAge, rooms, useZRPoints } = params;
  writeDates(params, dispatch);
  if (typeof adults === 'number') dispatch(setAdults(adults));
  if (typeof children === 'number') dispatch(setChildren(children));
  if (Array.isArray(childAge)) childAge.forEach((age, index) => dispatch(setChildAge({ index, age })));
  if (typeof rooms === 'number') dispatch(setRoomCount(rooms));
  if (typeof useZRPoints === 'boolean') dispatch(setBookWithPoints(useZRPoints));
}
