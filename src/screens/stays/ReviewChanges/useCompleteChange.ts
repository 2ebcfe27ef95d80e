import { useState } from 'react';

import { createPageViewData } from '@/analytics/events/navigationEvents';
import { updateNavigationTracking } from '@/analytics/navigationTracking';
import { useAnalytics } from '@/analytics/useAnalytics';
import { FORM_FOOTER_HEIGHT } from '@/components/FormScreen/FormFooter';
import { useErrorToast } from '@/components/toast/useErrorToast';
import { Screens } from '@/navigation/screens';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';

import { useIsCanceling } from '../shared/cancel/useCancelReservation';
import {
  createModifyReservationEvent,
  createModifyReservationEventParams,
} from '../shared/events/modifyReservationEvents';
import type { BookedStay } from './request/buildModifyReservationRequest';
import { type ChangedStay, useModifyReservation } from './request/useModifyReservation';

export type CompleteChange = ReturnType<typeof useCompleteChange>;

/** From the press on Complete Reservation to a stay that has changed, or to the reason why it hasn't. */
export function useCompleteChange(stay: BookedStay) {
  const { dispatchEvent } = useAnalytics();
  const { showError, resetToast } = useErrorToast({ barHeight: FORM_FOOTER_HEIGHT });
  const [changed, setChanged] = useState<ChangedStay | null>(null);
  const [isReviewOver, setIsReviewOver] = useState(false);

  const reportChange = ({ response, booking }: ChangedStay) => {
    const totalForStay = booking.selectedRate?.totalAmountAfterTax ?? 0;
    const { confirmationNumber } = stay;
    dispatchEvent(
      createModifyReservationEvent(
        createModifyReservationEventParams({ ...booking, response, confirmationNumber, totalForStay }),
      ),
    );
    updateNavigationTracking({ current: 'Modify Confirmation', previous: Screens.ReviewChanges });
    dispatchEvent(createPageViewData('modifyConfirmation'));
  };

  const { modifyReservation, isLoading, isLookingUp, isCanceled } = useModifyReservation(stay, {
    onSuccess: (result) => {
      setChanged(result);
      reportChange(result);
    },
    onError: showError,
  });
  const isVisible = isLoading || changed !== null;
  return {
    completeChange: () => {
      resetToast();
      modifyReservation();
    },
    isLoading,
    /** Until it is known what to ask before the change is sent. */
    isLookingUp,
    isCanceled,
    changed,
    /** The confirmation covers the screen. */
    isVisible,
    /** The confirmation has taken the review's place, so that nobody finds the review behind it. */
    isReviewOver,
    endReview: () => setIsReviewOver(true),
    leave: useLeavingGuard(isVisible, { isSending: useIsCanceling() || !isReviewOver }),
  };
}
