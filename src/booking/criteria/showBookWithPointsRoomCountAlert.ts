import type { Translate } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { setBookWithPoints, setRoomCount } from '@/store/slices/bookingSlice';
import type { AppDispatch } from '@/store/store';

/**
 * Points pay for one room at a time: the guest gives up either the points or the other rooms. Ends with the question, also
 * where another alert takes its place, as on Android.
 */
export const showBookWithPointsRoomCountAlert = (
  t: Translate,
  dispatch: AppDispatch,
  roomCount: number,
): Promise<void> =>
  new Promise((resolve) => {
    const bookWithPoints = () => {
      dispatch(setRoomCount(1));
      dispatch(setBookWithPoints(true));
      resolve();
    };
    const keepRooms = () => {
      dispatch(setBookWithPoints(false));
      dispatch(setRoomCount(roomCount));
      resolve();
    };
    const buttons = [
      { text: t('book.search.bookWithPointsAlert.bookWithPoints'), onPress: bookWithPoints },
      { text: t('book.search.bookWithPointsAlert.bookRooms', { rooms: roomCount }), onPress: keepRooms },
    ];
    showAlert(t('book.search.bookWithPointsAlert.title'), t('book.search.bookWithPointsAlert.message'), buttons, {
      onDismiss: resolve,
    });
  });
