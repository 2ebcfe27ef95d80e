/*
 * Turns the parameters of a link into a hotel search in the store. hasSearchParams tells a caller
 * first whether there is anything to take over; prefillSearch then writes the destination, the
 * stay and the special rate, one after the other, all through the same dispatch.
 */
import { applySpecialRateContext } from '@/booking/criteria/applySpecialRateContext';
import { SEARCH_PREFILL_KEYS } from '@/booking/criteria/searchPrefillKeys';
import { writeLinkedStay } from '@/booking/criteria/writeLinkedStay';
import { setDestination, setUsedCurrentLocationForSearch } from '@/store/slices/bookingSlice';
import type { LinkParams } from '@/store/slices/deeplinkSlice';
import type { AppDispatch } from '@/store/store';
import type { Destination } from '@/store/types/search';

const isFilledText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

export const hasSearchParams = (params: LinkParams): boolean =>
  SEARCH_PREFILL_KEYS.some((key) => params[key] !== undefined);

/** The place that a link names: as a text, or as a position. */
export function resolveDestinationFromParams(params: LinkParams): Destination | undefined {
  const { loc, latitude, longitude, destination } = params;
  // A missing part becomes an empty text, which isFilledText turns down, while a 0 becomes "0" and
  // still counts as a position.
  const position = [latitude, longitude].map((part) => String(part ?? ''));
  // The first filled text wins. Latitude 40.7 with longitude -74 gives "40.7, -74"; a latitude
  // alone gives no position, and the search falls through to destination.
  const name = [loc, position.every(isFilledText) ? position.join(', ') : undefined, destination].find(isFilledText);
  return name === undefined ? undefined : { mainText: name, secondaryText: '', description: name };
}

/** Writes the search that a link asks for over the present one. What the link doesn't tell stays. */
export function prefillSearch(params: LinkParams, trackingParams: Record<string, string>, dispatch: AppDispatch): void {
  const destination = resolveDestinationFromParams(params);
  if (destination) {
    dispatch(setDestination(destination));
    dispatch(setUsedCurrentLocationForSearch(false));
  }
  writeLinkedStay(params, dispatch);
  applySpecialRateContext(params, trackingParams, dispatch);
}
