/*
 * Takes a press of the form's button through its checks and then opens either Rooms, for a
 * finished edit, or SearchResults. The ref and the state of the lock change together in
 * setSubmitting: the ref stops a second press, the state is for display. The lock is set before
 * submit runs and released when nothing has opened, on a failure, or when the form gets the focus
 * again.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { Screens } from '@/navigation/screens';
import { useFocusedPreventRemove } from '@/navigation/useFocusedPreventRemove';
import { useCredentials } from '@/auth/useCredentials';
import { useLocale } from '@/content/useLocale';
import { useAppDispatch } from '@/store/hooks';
import type { SearchCriteria } from '@/store/types/search';

import { showBookWithPointsRoomCountAlert } from '@/booking/criteria/showBookWithPointsRoomCountAlert';
import { useRoomsSearchEdit } from '@/screens/search/shared/searchForm/useRoomsSearchEdit';
import type { useHotelsTab } from './useHotelsTab';

/** What the form's button does. Once it has opened a screen it rests until the guest comes back to the form. */
export function useSearchSubmit(
  criteria: SearchCriteria,
  { addRecentSearch, handleSearch }: ReturnType<typeof useHotelsTab>,
) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isMember = useCredentials().user !== undefined;
  const { isEditMode, cancelEdit, finishEdit } = useRoomsSearchEdit(criteria);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isPressed = useRef(false); // known at once, for a second press in the same instant

  const setSubmitting = useCallback((isRunning: boolean) => {
    isPressed.current = isRunning;
    setIsSubmitting(isRunning);
  }, []);
  // The callbacks must stay the same between renders. A new one would run this effect again while
  // the form has the focus and release the lock in the middle of a press.
  useFocusEffect(useCallback(() => setSubmitting(false), [setSubmitting]));

  const openRooms = () => navigation.navigate(Screens.Rooms, { focusHeader: true }, { pop: true });

  // Leaving during an edit, as by the back gesture, drops the edit and leads to Rooms. During a
  // press the form itself is navigating, so the action goes through; otherwise finishing an edit
  // would end up cancelling it.
  useFocusedPreventRemove(isEditMode, ({ data: { action } }) => {
    if (isPressed.current) {
      navigation.dispatch(action);
      return;
    }
    cancelEdit();
    openRooms();
  });

  const startSearch = (focusHeader: boolean) => {
    handleSearch();
    if (isMember) void addRecentSearch().catch(() => undefined); // the search doesn't wait for it
    const params = { searchTerm: criteria.destination.description, ...(focusHeader && { focusHeader }) };
    navigation.navigate(Screens.SearchResults, params);
  };

  /** True when another screen has opened. */
  const submit = async (): Promise<boolean> => {
    const { destination, bookWithPoints, roomCount } = criteria;
    // A destination of spaces alone counts as empty: nothing is reported or opened.
    if (!destination.description.trim()) return false;
    if (bookWithPoints && roomCount > 1) {
      await showBookWithPointsRoomCountAlert(t, dispatch, roomCount);
      return false; // the guest sees what has changed, and presses again
    }
    // An edit that finishEdit doesn't accept becomes a new search, with focusHeader set.
    if (isEditMode && finishEdit()) openRooms();
    else startSearch(isEditMode);
    return true;
  };

  const handlePrimaryActionPress = async () => {
    if (isPressed.current) return;
    setSubmitting(true);
    try {
      const hasOpened = await submit();
      if (!hasOpened) setSubmitting(false);
    } catch (failure) {
      setSubmitting(false);
      throw failure;
    }
  };

  return { isEditMode, isSubmitting, handlePrimaryActionPress };
}
