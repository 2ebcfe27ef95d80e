import type { Translate } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { setBookWithPoints, setRoomCount } from '@/store/slices/bookingSlice';
import type { AppDispatch } from '@/store/store';

/** Points pay for one room at a time: the guest chooses the points or the rooms. Either only changes the criteria. */
export const showBookWithPointsRoomCountAlert = (t: Translate, dispatch: AppDispatch, roomCount: number) =>
  new Promise<'bookWithPoints' | 'keepRooms'>((resolve) => {
    const keepPoints = () => {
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
      { text: t('book.search.bookWithPointsAlert.bookWithPoints'), onPress: keepPoints },
      { text: t('book.search.bookWithPointsAlert.bookRooms', { rooms: roomCount }), onPress: keepRooms },
    ]);
  });
