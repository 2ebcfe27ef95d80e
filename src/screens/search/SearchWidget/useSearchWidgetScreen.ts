/*
 * Holds the state and the actions behind the search form, for a new search as well as for changing
 * the search of a hotel's rooms. A press goes from handlePrimaryActionPress through
 * toggleAndDispatch to submit and finish, which leads back to the rooms or on to the results. The
 * ref isSubmitted is shared by submit and the leave listener, and tells a departure by the button
 * from any other.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useSearchCriteria } from '@/booking/criteria/useSearchCriteria';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useLocale } from '@/content/useLocale';
import { showBookWithPointsRoomCountAlert } from '@/booking/criteria/showBookWithPointsRoomCountAlert';
import { useRoomsSearchEdit } from '@/screens/search/shared/searchForm/useRoomsSearchEdit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSelectedProperty, setBookWithPoints } from '@/store/slices/bookingSlice';

import { useSearchPrefill } from './useSearchPrefill';

/** Hotels of some brands take no points. */
function usePointsGuard(bookWithPoints: boolean): boolean {
  const dispatch = useAppDispatch();
  const property = useAppSelector(selectSelectedProperty);
  const isParticipant = useIsZRParticipant(property?.brand ?? '');
  // While no hotel is selected, points stay possible, whatever the lookup of the empty brand says.
  const isDisabled = property !== null && !isParticipant;
  useEffect(() => {
    // Once the flag is false the condition no longer holds, so the effect doesn't set itself off
    // again.
    if (isDisabled && bookWithPoints) dispatch(setBookWithPoints(false));
  }, [dispatch, isDisabled, bookWithPoints]);
  return isDisabled;
}

export function useSearchWidgetScreen() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.SearchWidget>>();
  const criteria = useSearchCriteria();
  const { isDisabled: isSubmitting, toggleAndDispatch } = useSafePressHandler();
  const { isEditMode, cancelEdit, finishEdit } = useRoomsSearchEdit(criteria);
  const isBookWithPointsDisabled = usePointsGuard(criteria.bookWithPoints);
  const isSubmitted = useRef(false);
  const { description } = criteria.destination;
  const isSearchDisabled = !description.trim();
  useSearchPrefill(params?.isEditMode === true);

  // Whoever leaves without the button finds the search as it was.
  const leave = useEffectEvent(() => {
    if (isEditMode && !isSubmitted.current) cancelEdit();
  });
  // The effect returns what addListener returns, which takes the listener off again. As an effect
  // event, leave reads the present isEditMode without a new subscription.
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  const search = () => {
    const results = { name: Screens.SearchResults, params: { searchTerm: description, focusHeader: true } };
    // The results lie on top of the Book tab, so going back from them leads there and not to this
    // form.
    navigation.reset({ index: 1, routes: [{ name: Screens.Tabs, params: { screen: Screens.Book } }, results] });
  };

  const finish = async () => {
    if (criteria.bookWithPoints && criteria.roomCount > 1) {
      await showBookWithPointsRoomCountAlert(t, dispatch, criteria.roomCount);
      return; // the guest sees what has changed, and presses again
    }
    // With merge the Rooms screen keeps the params it had and only gains focusHeader.
    if (finishEdit()) navigation.dispatch(StackActions.popTo(Screens.Rooms, { focusHeader: true }, { merge: true }));
    else search();
  };

  const submit = async () => {
    if (isSearchDisabled) return;
    // This must come before finish: going back to the rooms removes this screen, and leave would
    // otherwise cancel the edit just finished.
    isSubmitted.current = true;
    // After the points alert, or an error, the screen is still open. The flag goes down again so
    // that leaving later cancels the edit.
    await finish().finally(() => {
      isSubmitted.current = false;
    });
  };

  return {
    description,
    isBookWithPointsDisabled,
    isSearchDisabled,
    isEditMode,
    isChangingStay: params?.isChangingStay ?? false,
    isSubmitting,
    handlePrimaryActionPress: () => toggleAndDispatch(submit),
    navigateToSearchFocus: () => navigation.navigate(Screens.SearchFocus, { resetToBookOnSelect: false }),
  };
}
