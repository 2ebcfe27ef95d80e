/*
 * Copies a seed into the booking slice, one dispatch per field. Values already there for hotel,
 * dates, guests, destination and room count are replaced, so callers run it before they navigate
 * to the rooms.
 */
import type { BookingSeed } from '@/navigation/bookingParams';
import type { AppDispatch } from '@/store/store';
import {
  setAdults,
  setChildren,
  setDestination,
  setEndDate,
  setRoomCount,
  setSelectedProperty,
  setStartDate,
} from '@/store/slices/bookingSlice';

/** Begins the choice of rooms with this hotel and search. */
export function writeBookingSeed(dispatch: AppDispatch, seed: BookingSeed): void {
  dispatch(setSelectedProperty(seed.selectedProperty));
  dispatch(setStartDate(seed.startDate));
  dispatch(setEndDate(seed.endDate));
  dispatch(setAdults(seed.adults));
  dispatch(setChildren(seed.children));
  dispatch(setDestination(seed.destination));
  dispatch(setRoomCount(seed.roomCount));
}
