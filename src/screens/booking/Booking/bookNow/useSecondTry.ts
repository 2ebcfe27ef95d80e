import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { getMemberNumber, hasMemberLeft } from '@/auth/session/session';
import type { EarlierOrder } from '@/booking/confirming/earlierOrder';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToStaysTab } from '@/navigation/resets';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch } from '@/store/hooks';
import { clearGuestInformation, clearPaymentMethodDisplay, endChoice } from '@/store/slices/bookingSlice';

const TEXTS = 'book.booking.lostAnswer';

/** Asks before an order while an earlier one may have booked a room. */
export function useSecondTry() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isRunning = useRef(false); // a second press may come before the next render
  const [isLookingUp, setIsLookingUp] = useState(false);

  /** The form goes with what was typed: behind a booked stay it would book a second one. */
  const openStay = (confirmationNumber: string) => {
    dispatch(clearGuestInformation());
    dispatch(clearPaymentMethodDisplay());
    resetNavigationToStaysTab(navigation, confirmationNumber);
    dispatch(endChoice());
  };

  const ask = ({ bookedNumbers, isSame, closeBooked }: EarlierOrder, isWaiting: () => boolean, send: () => void) => {
    const [number, ...others] = bookedNumbers;
    // A link may take the screen's place while the question stands there.
    const bookNow = { text: t('book.booking.bookNow'), onPress: () => isWaiting() && send() };
    if (number) {
      closeBooked();
      const text = others.length > 0 ? 'bookedRoomsMessage' : 'bookedMessage';
      showAlert(t(`${TEXTS}.bookedTitle`), t(`${TEXTS}.${text}`, { number: bookedNumbers.join(', #') }), [
        { text: t(`${TEXTS}.viewStay`), onPress: () => openStay(number) },
        bookNow,
      ]);
      return;
    }
    showAlert(t(`${TEXTS}.againTitle`), t(`${TEXTS}.${isSame ? 'againMessage' : 'anotherMessage'}`), [
      { text: t('common.cancel'), style: 'cancel' },
      bookNow,
    ]);
  };

  return {
    isLookingUp,
    askFirst: async (lookUp: Promise<EarlierOrder>, send: () => void) => {
      if (isRunning.current) return;
      isRunning.current = true;
      const memberNumber = getMemberNumber();
      const isWaiting = () => navigation.isFocused() && !hasMemberLeft(memberNumber);
      setIsLookingUp(true);
      const earlier = await lookUp;
      isRunning.current = false;
      setIsLookingUp(false);
      // Whoever has left the screen in the meantime is asked at the next press.
      if (isWaiting()) ask(earlier, isWaiting, send);
    },
  };
}
