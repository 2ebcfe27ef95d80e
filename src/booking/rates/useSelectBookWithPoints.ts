import { useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { selectRoomCount, setBookWithPoints } from '@/store/slices/bookingSlice';

import { showBookWithPointsRoomCountAlert } from '../criteria/showBookWithPointsRoomCountAlert';

/**
 * Searches in points or in money. False when the guest is asked first, because points pay for one room only: the answer
 * then changes the search.
 */
export function useSelectBookWithPoints(): (bookWithPoints: boolean) => boolean {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  return (bookWithPoints) => {
    const roomCount = selectRoomCount(store.getState());
    if (bookWithPoints && roomCount > 1) {
      void showBookWithPointsRoomCountAlert(t, dispatch, roomCount);
      return false;
    }
    dispatch(setBookWithPoints(bookWithPoints));
    return true;
  };
}
