import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { getMemberNumber, hasMemberLeft } from '@/auth/session/session';
import type { EarlierOrder } from '@/booking/confirming/earlierOrder';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToStayLookup, resetNavigationToStaysTab } from '@/navigation/resets';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppStore } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';
import {
  clearGuestInformation,
  clearPaymentMethodDisplay,
  discardBookingModificationState,
  endChoice,
} from '@/store/slices/bookingSlice';
import { setConfirmationNumber, setFirstName, setLastName } from '@/store/slices/staysSlice';

const TEXTS = 'book.booking.lostAnswer';

/** Asks before an order, or a change that adds a room, while an earlier one may have booked a room. */
export function useSecondTry(sendKey: 'book.booking.bookNow' | 'stays.reviewChanges.completeReservation') {
  const { t } = useLocale();
  const navigation = useNavigation();
  const store = useAppStore();
  const isRunning = useRef(false); // a second press may come before the next render
  const [isLookingUp, setIsLookingUp] = useState(false);

  /**
   * The form goes with what was typed: behind a booked stay it would book a second one. The order stays open: the page may
   * not show the stay, so the next press asks again.
   */
  const openStay = (confirmationNumber: string) => {
    const state = store.getState();
    const { currentStay, guestInformation } = state.booking;
    const guest = currentStay?.guestInfo ?? guestInformation;
    const { dispatch } = store;
    if (selectUser(state)) resetNavigationToStaysTab(navigation, confirmationNumber);
    else {
      // The number goes with the question, so the form that finds the stay is filled.
      dispatch(setFirstName(guest?.firstName ?? ''));
      dispatch(setLastName(guest?.lastName ?? ''));
      dispatch(setConfirmationNumber(confirmationNumber));
      resetNavigationToStayLookup(navigation);
    }
    if (currentStay) dispatch(discardBookingModificationState());
    dispatch(clearGuestInformation());
    dispatch(clearPaymentMethodDisplay());
    dispatch(endChoice());
  };

  const ask = (earlier: EarlierOrder, isWaiting: () => boolean, send: () => void) => {
    const { bookedNumbers, isSame, hasOtherDetails, closeBooked } = earlier;
    const [number, ...others] = bookedNumbers;
    const note = hasOtherDetails ? `\n\n${t(`${TEXTS}.firstDetailsMessage`)}` : '';
    const bookNow = {
      text: t(sendKey),
      isLastStep: true,
      onPress: () => {
        if (!isWaiting()) return; // a link has taken the screen's place while the question stood there
        closeBooked();
        send();
      },
    };
    if (number) {
      const text = others.length > 0 ? 'bookedRoomsMessage' : 'bookedMessage';
      showAlert(t(`${TEXTS}.bookedTitle`), t(`${TEXTS}.${text}`, { number: bookedNumbers.join(', #') }) + note, [
        { text: t(`${TEXTS}.viewStay`), onPress: () => openStay(number) },
        bookNow,
      ]);
      return;
    }
    showAlert(t(`${TEXTS}.againTitle`), t(`${TEXTS}.${isSame ? 'againMessage' : 'anotherMessage'}`) + note, [
      { text: t('common.cancel'), style: 'cancel' },
      bookNow,
    ]);
  };

  return {
    isLookingUp,
    askFirst: async (lookUp: Promise<EarlierOrder | undefined>, send: () => void) => {
      if (isRunning.current) return;
      isRunning.current = true;
      const memberNumber = getMemberNumber();
      const isWaiting = () => navigation.isFocused() && !hasMemberLeft(memberNumber);
      setIsLookingUp(true);
      const earlier = await lookUp;
      isRunning.current = false;
      setIsLookingUp(false);
      // Whoever has left the screen in the meantime is asked at the next press.
      if (!isWaiting()) return;
      if (earlier) ask(earlier, isWaiting, send);
      else send();
    },
  };
}
