import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrentStay, setEndDate, setStartDate } from '@/store/slices/bookingSlice';

import { useStayDates } from './useStayDates';

/** Where guests see prices, which are those of certain days. */
const priceScreens: readonly string[] = [Screens.SearchResults, Screens.PropertyOverview, Screens.Rooms];

/** Where guests look for a room. Behind all other screens the dates may be those of a chosen room or of a stay. */
const searchScreens: readonly string[] = [Screens.BookStack, Screens.SearchWidget, ...priceScreens];

/** Navigators lie in each other: the screen in front may be a part of one of these. */
function isInFront(
  screens: readonly string[],
  state: NavigationState | PartialState<NavigationState> | undefined,
): boolean {
  const route = state?.routes[state.index ?? 0];
  return route !== undefined && (screens.includes(route.name) || isInFront(screens, route.state));
}

/**
 * Replaces days that have passed in the store too, so that what is shown is what is searched for and booked. Without
 * chosen dates the form offers today whenever that is; from the first prices on they are written out, and stay through
 * midnight. A booking keeps the dates that it was begun with, and so does a stay that is being changed. Mounted once, by
 * the root stack.
 */
export function useStayDatesRenewal(): void {
  const dispatch = useAppDispatch();
  const { startDate, endDate } = useStayDates();
  const storedStart = useAppSelector(({ booking }) => booking.startDate);
  const storedEnd = useAppSelector(({ booking }) => booking.endDate);
  const isChangingStay = useAppSelector(selectCurrentStay) !== null;

  useEffect(() => {
    if (isChangingStay || (startDate === storedStart && endDate === storedEnd)) return undefined;
    const screens = storedStart ? searchScreens : priceScreens;
    const renew = () => {
      if (!rootNavigationRef.isReady() || !isInFront(screens, rootNavigationRef.getRootState())) return;
      dispatch(setStartDate(startDate));
      dispatch(setEndDate(endDate));
    };
    renew();
    return rootNavigationRef.addListener('state', renew);
  }, [dispatch, endDate, isChangingStay, startDate, storedEnd, storedStart]);
}
