import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { getMemberNumber } from '@/auth/session/session';
import type { CaesarsSubmission } from '@/booking/confirming/buildConfirmationParams';
import { closeBooked } from '@/booking/confirming/orders';
import { type ConfirmedBooking, useConfirmReservation } from '@/booking/confirming/useConfirmReservation';
import { theme } from '@/components/theme/theme';
import { useErrorToast } from '@/components/toast/useErrorToast';
import { PRIMARY_BUTTON_HEIGHT } from '@/components/ZANDButton/ZANDButton';
import type { HoldConfirmationParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';
import { usePastNight } from '@/screens/booking/shared/selectRate/usePastNight';
import { useSecondTry } from '@/screens/booking/shared/useSecondTry';
import { useIsCanceling } from '@/screens/stays/shared/cancel/useCancelReservation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { endChoice, selectStartDate, setFluentAdSuppressedByRoute } from '@/store/slices/bookingSlice';

import { useCorviaSavings } from '../rewards/useCorviaSummaryCard';
import { useBookingReports } from './useBookingReports';

const ERROR_DELAY_MS = 500;
const BOOK_NOW_HEIGHT = PRIMARY_BUTTON_HEIGHT + theme.spacing.base;

const describeHold = ({ booking, confirmationNumbers }: ConfirmedBooking): HoldConfirmationParams => ({
  booking,
  confirmationCode: confirmationNumbers[0] ?? '',
  confirmationCodes: confirmationNumbers,
  propertyName: booking.selectedProperty?.hotelName ?? '',
  propertyAddress: booking.selectedProperty?.address1 ?? '',
  dateRange: { checkInDate: booking.startDate, checkOutDate: booking.endDate },
});

/** With what the subscription saves on the stay. */
export type ConfirmedStay = ConfirmedBooking & { corviaSavingsAmount: string; isInstantHold: boolean };

export type BookNow = ReturnType<typeof useBookNow>;

/** From the press on Book Now to a booking that is certain, or to the reason why there is none. */
export function useBookNow(isInstantHold: boolean) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const forgetWayHere = useForgetWayHere();
  const error = useErrorSoon();
  const reports = useBookingReports();
  const secondTry = useSecondTry('book.booking.bookNow');
  const { refusePastNight } = usePastNight();
  const startDate = useAppSelector(selectStartDate);
  const corviaSavingsAmount = useCorviaSavings();
  const [confirmed, setConfirmed] = useState<ConfirmedStay | null>(null);
  const [isCovered, setIsCovered] = useState(false);
  const [isRead, setIsRead] = useState(false);
  const isFormOver = confirmed !== null && isCovered;

  const { confirmReservation, isLoading, findEarlierOrder } = useConfirmReservation({
    isInstantHold,
    onConfirmed: (booking) => {
      setConfirmed({ ...booking, corviaSavingsAmount, isInstantHold });
      // In place of the form, which could hold a second room.
      if (isInstantHold) {
        leave(() => {
          navigation.dispatch(StackActions.replace(Screens.HoldConfirmation, describeHold(booking)));
          dispatch(endChoice());
        });
      } else forgetWayHere();
      reports.reportConfirmation(booking); // last, so that its trouble keeps no guest from the confirmation
    },
    onFailed: error.showSoon,
  });
  // What is booked is chosen no longer, whether its confirmation can be drawn or not.
  useEffect(() => {
    if (isFormOver) dispatch(endChoice());
  }, [dispatch, isFormOver]);
  const isVisible = isLoading || confirmed !== null;
  const leave = useLeavingGuard(isVisible, { isSending: useIsCanceling() || !isRead });

  const bookNow = (submission?: CaesarsSubmission) => {
    if (isLoading || confirmed) return;
    error.clear();
    const memberNumber = getMemberNumber();
    const send = () => {
      if (refusePastNight(startDate)) return;
      reports.reportPress(isInstantHold);
      dispatch(setFluentAdSuppressedByRoute(false)); // a link may have kept the last order's ad away
      confirmReservation(submission, memberNumber);
    };
    const earlier = findEarlierOrder();
    if (earlier) void secondTry.askFirst(earlier, send);
    else send();
  };

  return {
    bookNow,
    isLoading,
    isLookingUp: secondTry.isLookingUp,
    /** What is booked, for the confirmation. A hold has a page of its own. */
    confirmed: confirmed?.isInstantHold ? null : confirmed,
    /** The confirmation covers the form. */
    isVisible,
    /** The form is covered, and nobody may find it again behind the confirmation. */
    isFormOver,
    cover: () => setIsCovered(true),
    /** The guest has the confirmation before them. */
    isRead,
    tellRead: () => {
      setIsRead(true);
      closeBooked(confirmed?.confirmationNumbers[0]);
    },
    leave,
  };
}

/** Behind a booked stay lie only the tabs: nothing of the way to it, where another room could be taken by mistake. */
function useForgetWayHere() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () =>
    navigation.dispatch((state) => {
      const position = state.routes.findIndex((route) => route.key === key);
      const routes = state.routes.filter((_, index) => index === 0 || index >= position);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
}

/** The words come when the form is back, and go with the next try. Whoever has left it by then is spared them. */
function useErrorSoon() {
  const { showError, resetToast } = useErrorToast({ barHeight: BOOK_NOW_HEIGHT });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    showSoon: (message: string) => {
      timer.current = setTimeout(() => showError(message), ERROR_DELAY_MS);
    },
    clear: () => {
      clearTimeout(timer.current);
      resetToast();
    },
  };
}
