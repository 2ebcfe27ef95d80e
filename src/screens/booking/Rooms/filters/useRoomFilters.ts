/*
 * Holds the chosen filters together with a key of the search they were made for. When the key
 * differs from the current one, the filters count as empty, without an effect to reset them.
 */
import { useState } from 'react';

import { useSearchChoices } from '@/booking/criteria/useSearchCriteria';
import { getEffectivePropertySpecialRate } from '@/booking/rates/effectiveStay';
import { useLocale } from '@/content/useLocale';
import { announce } from '@/platform/screenReader/announce';
import { useAppSelector } from '@/store/hooks';
import {
  selectEndDate,
  selectPropertyDates,
  selectSelectedProperty,
  selectStartDate,
} from '@/store/slices/bookingSlice';

import { type RoomFilter, type RoomFilterId, toggleFilter } from './roomFilters';

/**
 * One shared array, so the empty choice keeps the same identity between renders.
 */
const noFilters: RoomFilterId[] = [];

/** Names the search: another one begins without filters. */
function useSearchKey(): string {
  const hotel = useAppSelector(selectSelectedProperty);
  // Points are left out of the key, so switching between money and points keeps the filters.
  const { destination, bookWithPoints: _, ...choices } = useSearchChoices();
  const dates = { startDate: useAppSelector(selectStartDate), endDate: useAppSelector(selectEndDate) };
  const propertyDates = useAppSelector(selectPropertyDates);
  const specialRate = getEffectivePropertySpecialRate({ ...dates, ...choices, propertyDates });
  // A string compares by value, whereas the objects in it could be new on each render. The name
  // stands in when the hotel has no code.
  return JSON.stringify([hotel?.hotelCode || hotel?.hotelName, destination.description, choices, dates, specialRate]);
}

/** Which of the chips above the rooms are on. */
export function useRoomFilters() {
  const { t } = useLocale();
  const search = useSearchKey();
  const [state, setState] = useState({ search, chosen: noFilters });
  // The old choice stays in state until the next press, so returning to the same search before
  // that brings its filters back.
  const chosenFilters = state.search === search ? state.chosen : noFilters;

  return {
    chosenFilters,
    /** Gives all that are on now. */
    toggleFilter: (filter: RoomFilter): RoomFilterId[] => {
      // Worked out before setState and returned, because chosenFilters keeps its old value until
      // the next render.
      const chosen = toggleFilter(chosenFilters, filter);
      setState({ search, chosen });
      const newState = chosen.includes(filter.id) ? 'selected' : 'notSelected';
      announce(`${t(`book.roomsAndRates.${filter.label}`)}, ${t(`common.accessibility.${newState}`)}`);
      return chosen;
    },
  };
}
