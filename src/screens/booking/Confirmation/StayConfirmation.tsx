/*
 * Shows a reservation after it was booked or changed. useReservedStay turns the reservation into
 * the details and actions that ConfirmationInfo displays, and reports when a cancellation is
 * running, during which a blurred overlay covers the page. Closing the header resets the
 * navigation to the app's home.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import { useAuthState } from '@/auth/useAuthState';
import { useMemberData } from '@/auth/member/useMemberData';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import type { ConfirmationParams } from '@/navigation/bookingParams';
import { resetNavigationToAppHome } from '@/navigation/resets';
import { noHeader, screenOptions } from '@/navigation/screenOptions';
import type { Reservation } from '@/services/reservations/types';

import { ConfirmationInfo } from '../shared/confirmation/ConfirmationInfo';
import { ConfirmationIds } from '../shared/ConfirmationIds';
import { useReservedStay } from './useReservedStay';

interface StayConfirmationProps extends Pick<
  ConfirmationParams,
  'corviaSavingsAmount' | 'isCorviaRate' | 'isReservationModified'
> {
  reservation: Reservation;
}

/** A stay that was booked or changed, and what may come next. */
export function StayConfirmation({ reservation, isReservationModified = false, ...rate }: StayConfirmationProps) {
  const navigation = useNavigation();
  // These two are taken out because they steer the overlay and the modify button here; the rest
  // goes to ConfirmationInfo as it is.
  const { isCanceling, canBeModified, ...stay } = useReservedStay(reservation, rate.isCorviaRate);
  // A layout effect runs before the screen is painted, so the navigator's own header doesn't flash
  // up first.
  useLayoutEffect(() => navigation.setOptions(screenOptions(noHeader)), [navigation]);
  // A stay that was just changed doesn't offer another change, even where canBeModified is true.
  return (
    <View style={{ flex: 1 }}>
      <ConfirmationInfo
        {...rate}
        {...stay}
        isAuthenticated={useAuthState().isAuthenticated}
        isCorvia={useMemberData().isZandoroRewardsCorvia}
        isReservationModified={isReservationModified}
        onHeaderClosePress={() => resetNavigationToAppHome(navigation)}
        showModifyReservation={canBeModified && !isReservationModified}
      />
      <FullscreenBlurLoadingOverlay indicatorTestID={ConfirmationIds.loadingIndicator} visible={isCanceling} />
    </View>
  );
}
