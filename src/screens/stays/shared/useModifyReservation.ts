import { useNavigation } from '@react-navigation/native';

import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch } from '@/store/hooks';
import { setRetrievedRoomName } from '@/store/slices/bookingSlice';

const TEXTS = 'stays.upcomingStayDetails';

type BookedStay = RouteParams[typeof Screens.ModifyStay] & {
  /** As the hotel calls the room; else the reservation's own word counts. */
  retrievedRoomName?: string;
  /** They were booked together, so the guest may mean them all: whoever presses learns that one changes. */
  hasSeveralRooms?: boolean;
};

/** Opens the change of a stay. */
export function useModifyReservation() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { t } = useLocale();
  const modifyReservation = ({ retrievedRoomName = '', hasSeveralRooms = false, ...params }: BookedStay) => {
    const { confirmationNumber } = params;
    if (!confirmationNumber) return;
    const open = () => {
      dispatch(setRetrievedRoomName(retrievedRoomName));
      navigation.navigate(Screens.ModifyStay, params);
    };
    if (!hasSeveralRooms) {
      open();
      return;
    }
    showAlert(t(`${TEXTS}.modifyReservation`), t(`${TEXTS}.oneRoomMessage`, { confirmationNumber }), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.continue'), onPress: open },
    ]);
  };
  return { modifyReservation };
}
