/*
 * Opens the change of a stay, depending on how many rooms hang on it. A single room opens at once,
 * several under one number lead to a phone call instead, and in the remaining case an alert names
 * the one room that changes and opens it only when the guest continues.
 */
import { useNavigation } from '@react-navigation/native';

import type { StayRooms } from '@/booking/stays/useOtherRooms';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch } from '@/store/hooks';
import { setRetrievedRoomName } from '@/store/slices/bookingSlice';

import { useReservationsPhone } from './cancel/useReservationsPhone';

const TEXTS = 'stays.upcomingStayDetails';

type BookedStay = RouteParams[typeof Screens.ModifyStay] & {
  /** As the hotel calls the room; else the reservation's own word counts. */
  retrievedRoomName?: string;
  stayRooms: StayRooms;
};

/** Opens the change of a stay. */
export function useModifyReservation() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { t } = useLocale();
  const { tellWhomToCall } = useReservationsPhone();
  const modifyReservation = ({ retrievedRoomName = '', stayRooms, ...params }: BookedStay) => {
    const { confirmationNumber } = params;
    // Without a number there is no stay to change, so the press does nothing.
    if (!confirmationNumber) return;
    // Stores the room name before navigating, so it is there when the screen opens. The default ''
    // replaces a name left from another stay.
    const open = () => {
      dispatch(setRetrievedRoomName(retrievedRoomName));
      navigation.navigate(Screens.ModifyStay, params);
    };
    const title = t(`${TEXTS}.modifyReservation`);
    if (stayRooms === 'single') open();
    else if (stayRooms === 'several') tellWhomToCall(title);
    else {
      showAlert(title, t(`${TEXTS}.oneRoomMessage`, { confirmationNumber }), [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('common.continue'), onPress: open },
      ]);
    }
  };
  return { modifyReservation };
}
