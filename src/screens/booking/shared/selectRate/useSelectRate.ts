import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import { SIGN_IN_LIMIT_MS, signIn } from '@/auth/session/signIn';
import { hasCredentials } from '@/auth/useAuthState';
import { closeEarlierChoice } from '@/booking/choice/closeEarlierChoice';
import { hasOpenOrder } from '@/booking/confirming/orders';
import { getDaysBetween } from '@/booking/dates/useDates';
import { isStillOffered } from '@/booking/property/isStillOffered';
import { getStayPoints, hasPrice, isPaidInPoints } from '@/booking/rates/rateCost';
import { isCorviaRate, isMemberRate } from '@/booking/rates/ratePlanKinds';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { waitAtMost } from '@/services/waitAtMost';
import { useAppStore } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectCurrentStay, setSelectedRoomAndRate } from '@/store/slices/bookingSlice';
import { clearPendingDestination } from '@/store/slices/deeplinkSlice';
import type { RateWithPlan } from '@/store/types/selection';

import { createSelectionEvent, type RateChoice } from './describeSelection';
import { usePastNight } from './usePastNight';
import { usePointsBalance } from './usePointsBalance';

/** Most choices are made at once: the buttons then stay as they are. */
const WAIT_MS = 100;

const isEnrolling = ({ rate }: RateChoice): boolean => String(rate.ratePlan?.autoEnrollmentIndicator) === 'true';

/**
 * Takes a room at a rate and goes on to the booking or, while a stay is being changed, to the review of the changes.
 * The one road for every button that chooses a rate. Presses go through the app's double-press guard here, so the button
 * needs none of its own.
 */
export function useSelectRate(modifyStayConfirmationNumber?: string) {
  const navigation = useNavigation();
  const { name } = useRoute();
  const store = useAppStore();
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { handleSafePress } = useSafePressHandler();
  const { canPay } = usePointsBalance();
  const { refusePastNight } = usePastNight();
  const isRunning = useRef(false);
  /** The page of a rate stays open when the rate is sold: by then the list is new, and wouldn't be asked again. */
  const soldRate = useRef<RateWithPlan>(undefined);
  const [isSelecting, setIsSelecting] = useState(false);

  const finish = (choice: RateChoice) => {
    const state = store.getState();
    const { rate, room, stay } = choice;
    dispatchEvent(createSelectionEvent(choice, selectLanguage(state)));
    const details = {
      roomType: room,
      ratePlanName: rate.ratePlan?.ratePlanName,
      autoEnrollmentIndicator: isEnrolling(choice),
    };
    const chosen = { room, rate: { ...rate, ...details }, stay };
    closeEarlierChoice();
    if (modifyStayConfirmationNumber === undefined) {
      store.dispatch(setSelectedRoomAndRate(chosen));
      return navigation.navigate(Screens.Booking);
    }
    store.dispatch(setSelectedRoomAndRate({ ...chosen, currentStay: selectCurrentStay(state) }));
    const propertyName = stay.selectedProperty?.hotelName ?? '';
    navigation.navigate(Screens.ReviewChanges, { propertyName, confirmationNumber: modifyStayConfirmationNumber });
  };

  /** False when the choice ends here. Begins with the sign-in: browsers open its window only right after a press. */
  const mayTake = async (choice: RateChoice): Promise<boolean> => {
    const { rate, stay } = choice;
    // A stay that is changed while it is under way keeps its first day.
    if (modifyStayConfirmationNumber === undefined && refusePastNight(stay.startDate)) return false;
    const withPoints = isPaidInPoints(rate);
    // A booking at the members' rate makes its guest a member. A change doesn't.
    const isForMembers =
      isCorviaRate(rate.ratePlanCode) ||
      (modifyStayConfirmationNumber !== undefined && isMemberRate(getAppConfigSnapshot(), rate.ratePlanCode));
    const mustSignIn = !hasCredentials(store.getState().auth) && (withPoints || isForMembers);
    if (mustSignIn) {
      store.dispatch(clearPendingDestination()); // a link that still waits for a sign-in would end the booking
      if (!(await signIn())?.accessToken) return false;
      if (!withPoints) {
        // A member is shown other prices: the choice is made again among those, which load by themselves.
        if (name !== Screens.Rooms && navigation.isFocused()) navigation.goBack();
        return false;
      }
    }
    const nights = getDaysBetween(stay.startDate, stay.endDate);
    // An earlier order may have taken the points. Nobody buys more before Book Now has told what became of it.
    const mayBePaid = modifyStayConfirmationNumber === undefined && hasOpenOrder(stay, rate);
    if (withPoints && !mayBePaid && !(await canPay(getStayPoints(rate, nights), () => select(choice)))) return false;
    // The list that loads after a sign-in may name the member's own rates only, and the guest has chosen already.
    if (mustSignIn) return true;
    if (soldRate.current !== rate && (await isStillOffered(rate, stay.selectedProperty?.hotelCode))) return true;
    soldRate.current = rate;
    showAlert(t('book.roomsAndRates.rateGone.title'), t('book.roomsAndRates.rateGone.message'));
    return false;
  };

  const take = async (choice: RateChoice) => {
    // Whoever has left the screen in the meantime isn't brought anywhere.
    if ((await mayTake(choice)) && navigation.isFocused()) finish(choice);
  };

  const select = (choice: RateChoice) => {
    if (isRunning.current || !hasPrice(choice.rate)) return;
    isRunning.current = true;
    const waiting = setTimeout(() => setIsSelecting(true), WAIT_MS);
    // The choice itself waits for the sign-in as long as the guest needs.
    void waitAtMost(SIGN_IN_LIMIT_MS, take(choice)).finally(() => {
      isRunning.current = false;
      clearTimeout(waiting);
      setIsSelecting(false);
    });
  };

  return {
    /** True while a choice takes its time: buttons are disabled meanwhile. */
    isSelecting,
    selectRate: (choice: RateChoice) => void handleSafePress(() => select(choice)),
  };
}
