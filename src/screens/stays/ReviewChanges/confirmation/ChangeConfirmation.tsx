/*
 * Shows the loading state of a change and then its result, over the review. The overlay takes its
 * visibility from the change, while its content is mounted only when there is a changed stay. On
 * mounting, that content reports back so that the review can end, and it hands the answer to the
 * hook that supplies the texts and actions. A second blur covers it while a cancellation runs.
 */
import { useEffect, useEffectEvent } from 'react';

import { closeBooked } from '@/booking/confirming/orders';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { ConfirmationFullscreenOverlay } from '@/screens/booking/shared/confirmation/ConfirmationFullscreenOverlay';
import { ConfirmationInfo } from '@/screens/booking/shared/confirmation/ConfirmationInfo';
import { useWhenRead } from '@/screens/booking/shared/confirmation/useWhenRead';
import { ConfirmationIds } from '@/screens/booking/shared/ConfirmationIds';

import type { ChangedStay } from '../request/useModifyReservation';
import type { ComparedStays } from '../useComparedStays';
import type { CompleteChange } from '../useCompleteChange';
import { useChangedStay } from './useChangedStay';

interface ChangeConfirmationProps {
  change: CompleteChange;
  confirmationNumber: string;
  stays: ComparedStays;
}

/** Covers the screen from the press on Complete Reservation on. Put it last in the screen. */
export const ChangeConfirmation = ({ change, ...stay }: ChangeConfirmationProps) => (
  <ConfirmationFullscreenOverlay isLoading={change.isLoading} visible={change.isVisible}>
    {change.changed && <Changed {...stay} changed={change.changed} leave={change.leave} onShown={change.endReview} />}
  </ConfirmationFullscreenOverlay>
);

interface ChangedProps extends Omit<ChangeConfirmationProps, 'change'> {
  changed: ChangedStay;
  leave: CompleteChange['leave'];
  onShown: () => void;
}

function Changed({ confirmationNumber, onShown, ...props }: ChangedProps) {
  // Lets the effect below call the newest callback without listing it as a dependency.
  const tellShown = useEffectEvent(onShown);
  // Runs after the first commit, so the review ends when the confirmation is already in place.
  // Ended earlier, it could leave an empty screen between the two.
  useEffect(() => tellShown(), []);
  // An answer without roomDetails closes nothing here.
  useWhenRead(() => props.changed.response.roomDetails?.forEach(({ confirmation }) => closeBooked(confirmation)));
  const { isCanceling, ...stay } = useChangedStay({ ...props, previousNumber: confirmationNumber });
  return (
    <>
      <ConfirmationInfo {...stay} />
      <FullscreenBlurLoadingOverlay indicatorTestID={ConfirmationIds.loadingIndicator} visible={isCanceling} />
    </>
  );
}
