import type { Translate } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { setBookWithPoints, setRoomCount } from '@/store/slices/bookingSlice';
import type { AppDispatch } from '@/store/store';

export type RoomCountChoice = 'bookWithPoints' | 'keepRooms';

/** Points pay for one room at a time: the guest gives up either the points or the other rooms. */
export const showBookWithPointsRoomCountAlert = (
  t: Translate,
  dispatch: AppDispatch,
  roomCount: number,
): Promise<RoomCountChoice> =>
  new Promise((resolve) => {
    const bookWithPoints = () => {
      dispatch(setRoomCount(1));
      dispatch(setBookWithPoints(true));
      resolve('bookWithPoints');
    };
    const keepRooms = () => {
      dispatch(setBookWithPoints(false));
      dispatch(setRoomCount(roomCount));
      resolve('keepRooms');
    };
    showAlert(t('book.search.bookWithPointsAlert.title'), t('book.search.bookWithPointsAlert.message'), [
      { text: t('book.search.bookWithPointsAlert.bookWithPoints'), onPress: bookWithPoints },
      { text: t('book.search.bookWithPointsAlert.bookRooms', { rooms: roomCount }), onPress: keepRooms },
    ]);
  });
