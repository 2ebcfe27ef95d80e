import { StackActions, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';

import { getCancellationNumber } from '@/booking/stays/cancelledStay';
import type { StayRooms } from '@/booking/stays/useOtherRooms';
import { useErrorToast } from '@/components/toast/useErrorToast';
import { isDayFirstLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import type { ConfirmationParams } from '@/navigation/bookingParams';
import { resetNavigationToStaysTab } from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';
import { showAlert } from '@/platform/alert/showAlert';
import type { CancelReservationRequest, CancelReservationResponse } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { buildCancellationConfirmationCard, type ConfirmationCardDetails } from './buildCancellationConfirmationCard';
import { useCancelReservation, useIsCanceling } from './useCancelReservation';
import { useReservationsPhone } from './useReservationsPhone';

export interface CancelReservationFlowOptions {
  /** Without a number and details of the stay a press does nothing. */
  confirmationNumber?: string;
  /** Several also where the page names more than one: the guest may mean them all. */
  stayRooms: StayRooms;
  confirmationCardDetails: ConfirmationCardDetails | null;
  isCorviaRate?: boolean;
  currencyCode?: string;
  /** Asked only once the guest has said yes. */
  buildCancelReservationParams: () => CancelReservationRequest | null;
  /** Reports the cancellation. */
  onCancellationSuccess?: () => void;
  /** Of what holds the screen already, such as a confirmation above it. That must hold it for `useIsCanceling` too. */
  leave?: ReturnType<typeof useLeavingGuard>;
  /** Beside the words that the guest gets. */
  onCancellationError?: (message: string) => void;
  /** Puts the stay's details beneath the confirmation, in place of the screen. */
  resetStackToStayDetails?: boolean;
}

const writeMoment = (language: string): string =>
  DateUtils.formatDate(DateUtils.now, isDayFirstLocale(language) ? 'd/M/yyyy HH:mm' : 'M/d/yyyy h:mm a', language);

/** A report that fails keeps nobody from the confirmation. */
function report(send: () => void) {
  try {
    send();
  } catch (error) {
    console.error('Analytics: cancellation success handler failed:', error);
  }
}

/**
 * Asks the guest, cancels the stay and shows that it is canceled. Nobody leaves before: cover the screen while it is
 * loading.
 */
export function useCancelReservationFlow(options: CancelReservationFlowOptions) {
  const { confirmationNumber, confirmationCardDetails, isCorviaRate = false, currencyCode } = options;
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { showError } = useErrorToast();
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const { tellWhomToCall } = useReservationsPhone();
  const isSending = useRef(false);
  const holdsScreen = useIsCanceling() && !options.leave;
  const leaveOwn = useLeavingGuard(holdsScreen);
  const leave = options.leave ?? leaveOwn;

  const finish = (response: CancelReservationResponse) => {
    isSending.current = false;
    if (!confirmationNumber || !confirmationCardDetails) return;
    report(() => options.onCancellationSuccess?.());
    const card = buildCancellationConfirmationCard(confirmationCardDetails, {
      cancellationConfirmationNumber: getCancellationNumber(response) ?? confirmationNumber,
      cancelledAt: writeMoment(language),
    });
    const params: ConfirmationParams = {
      isCorviaRate,
      corviaSavingsAmount: '',
      ...(currencyCode && { currencyCode }),
      cancellationConfirmation: { confirmationCode: confirmationNumber, card },
    };
    // While the question stood there, a link may have opened another page, above this one or in its place.
    if (!navigation.isFocused()) {
      rootNavigationRef.dispatch(StackActions.push(Screens.Confirmation, params));
      return;
    }
    leave(() => {
      if (options.resetStackToStayDetails) {
        resetNavigationToStaysTab(navigation, confirmationNumber, { name: Screens.Confirmation, params });
      } else navigation.replace(Screens.Confirmation, params);
    });
  };

  const { cancelReservation, isLoading } = useCancelReservation(finish, (message) => {
    isSending.current = false;
    showError(message);
    options.onCancellationError?.(message);
  });

  const send = () => {
    const request = isSending.current ? null : options.buildCancelReservationParams();
    if (!request) return;
    isSending.current = true;
    cancelReservation(request);
  };

  const handleCancelReservationPress = () => {
    if (!confirmationNumber || !confirmationCardDetails || isSending.current) return;
    const title = t('stays.upcomingStayDetails.cancelConfirmationTitle');
    if (options.stayRooms === 'several') {
      tellWhomToCall(title);
      return;
    }
    const question = options.stayRooms === 'oneOfSeveral' ? 'cancelOneRoomMessage' : 'cancelConfirmationMessage';
    showAlert(title, t(`stays.upcomingStayDetails.${question}`, { confirmationNumber }), [
      { text: t('common.no'), style: 'cancel' },
      { text: t('common.yes'), isLastStep: true, onPress: send },
    ]);
  };

  return { handleCancelReservationPress, isLoading };
}
