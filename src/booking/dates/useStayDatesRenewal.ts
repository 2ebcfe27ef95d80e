import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectCurrentStay,
  selectEndDate,
  selectStartDate,
  setEndDate,
  setStartDate,
} from '@/store/slices/bookingSlice';

import { useStayDates } from './useStayDates';

/** Where guests look for a room. Behind all other screens the dates may be those of a chosen room or of a stay. */
const searchScreens: readonly string[] = [
  Screens.BookStack,
  Screens.SearchWidget,
  Screens.SearchResults,
  Screens.PropertyOverview,
  Screens.Rooms,
];

/** Navigators lie in each other: the screen in front may be a part of a search screen. */
function isSearching(state: NavigationState | PartialState<NavigationState> | undefined): boolean {
  const route = state?.routes[state.index ?? 0];
  return route !== undefined && (searchScreens.includes(route.name) || isSearching(route.state));
}

/**
 * Replaces days that have passed in the store too, so that what is shown is what is searched for and booked. A booking
 * keeps the dates that it was begun with, and so does a stay that is being changed. Mounted once, by the root stack.
 */
export function useStayDatesRenewal(): void {
  const dispatch = useAppDispatch();
  const { startDate, endDate } = useStayDates();
  const storedStart = useAppSelector(selectStartDate);
  const storedEnd = useAppSelector(selectEndDate);
  const isChangingStay = useAppSelector(selectCurrentStay) !== null;

  useEffect(() => {
    if (isChangingStay || (startDate === storedStart && endDate === storedEnd)) return undefined;
    const renew = () => {
      if (!rootNavigationRef.isReady() || !isSearching(rootNavigationRef.getRootState())) return;
      dispatch(setStartDate(startDate));
      dispatch(setEndDate(endDate));
    };
    renew();
    return rootNavigationRef.addListener('state', renew);
  }, [dispatch, endDate, isChangingStay, startDate, storedEnd, storedStart]);
}
