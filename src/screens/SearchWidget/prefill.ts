/*
 * Writes the search that a deep link describes into the booking slice. Place, dates, party, points
 * and special rate are handled one after another, and the first four are checked at run time
 * before they are dispatched, because a link can hold values of any kind. The place and date
 * helpers are pure and can be used alone.
 */
import { applySpecialRateContext } from '@/booking/criteria/applySpecialRateContext';
import { SEARCH_PREFILL_KEYS } from '@/booking/criteria/searchPrefillKeys';
import { DateUtils } from '@/content/dates/DateUtils';
import { getDayAfter } from '@/store/slices/bookingDates';
import {
  setAdults,
  setBookWithPoints,
  setChildAge,
  setChildren,
  setDestination,
  setEndDate,
  setRoomCount,
  setStartDate,
  setUsedCurrentLocationForSearch,
} from '@/store/slices/bookingSlice';
import type { LinkParams } from '@/store/slices/deeplinkSlice';
import type { AppDispatch } from '@/store/store';
import type { Destination } from '@/store/types/search';

/**
 * Blank text counts as missing, but filled text is passed on untrimmed.
 */
const isFilledText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

/**
 * Anything but `undefined` counts, even a blank text that the prefill will then ignore.
 */
export const hasSearchParams = (params: LinkParams): boolean =>
  SEARCH_PREFILL_KEYS.some((key) => params[key] !== undefined);

/** The place that a link names: as a text, or as a position. */
export function resolveDestinationFromParams(params: LinkParams): Destination | undefined {
  const { loc, latitude, longitude, destination } = params;
  // `??` keeps a zero, so 0 and 0 give "0, 0". A missing part turns into an empty text, which
  // rules out the whole position.
  const position = [latitude, longitude].map((part) => String(part ?? ''));
  // The order is the precedence: `loc`, then the position, then `destination`.
  const name = [loc, position.every(isFilledText) ? position.join(', ') : undefined, destination].find(isFilledText);
  return name === undefined ? undefined : { mainText: name, secondaryText: '', description: name };
}

/** "03/14/2025" becomes "2025-03-14". */
export function convertDeepLinkDateToBookingDate(text: string): string | undefined {
  // Text in another form, or a day such as 02/30/2030, ends as undefined.
  const date = DateUtils.fromFormat(text, 'MM/dd/yyyy');
  return DateUtils.isValid(date) ? DateUtils.formatDate(date) : undefined;
}

/**
 * A check-in of 03/14/2030 alone gives a stay until 2030-03-15. A check-out alone changes just the
 * end.
 */
function fillDates(params: LinkParams, dispatch: AppDispatch) {
  const [start, end] = [params.checkInDate, params.checkOutDate].map((date) =>
    isFilledText(date) ? convertDeepLinkDateToBookingDate(date) : undefined,
  );
  // A check-out left over from the search before would make it a stay of any length.
  const endOrNextDay = end ?? (start && getDayAfter(start));
  if (start) dispatch(setStartDate(start));
  if (endOrNextDay) dispatch(setEndDate(endOrNextDay));
}

/**
 * The number of children goes in before their ages, which are written by position: [4, 9] puts 4
 * at index 0 and 9 at index 1.
 */
function fillParty({ adults, children, childAge, rooms }: LinkParams, dispatch: AppDispatch) {
  if (typeof adults === 'number') dispatch(setAdults(adults));
  if (typeof children === 'number') dispatch(setChildren(children));
  if (Array.isArray(childAge)) childAge.forEach((age, index) => dispatch(setChildAge({ index, age })));
  if (typeof rooms === 'number') dispatch(setRoomCount(rooms));
}

/** Writes the search that a link asks for over the present one. What the link doesn't tell stays. */
export function prefillSearch(params: LinkParams, trackingParams: Record<string, string>, dispatch: AppDispatch): void {
  const destination = resolveDestinationFromParams(params);
  if (destination) {
    dispatch(setDestination(destination));
    // The place now comes from the link, no longer from where the guest is.
    dispatch(setUsedCurrentLocationForSearch(false));
  }
  fillDates(params, dispatch);
  fillParty(params, dispatch);
  // Tests the type and not the truth of the value, so a link can also switch points off with
  // `false`.
  if (typeof params.useZRPoints === 'boolean') dispatch(setBookWithPoints(params.useZRPoints));
  applySpecialRateContext(params, trackingParams, dispatch);
}
