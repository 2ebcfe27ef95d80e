/*
 * Draws the confirmation of a held room by passing what useHoldConfirmationScreen returns to the
 * shared ConfirmationInfo. The hook owns the data and the actions, while this component fixes what
 * is particular to a hold: the time limit message, and no offer to modify the reservation. While a
 * cancellation is running, isCanceling lays a blurred loading overlay over the whole.
 */
import { StyleSheet, View } from 'react-native';

import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { useLocale } from '@/content/useLocale';

import { ConfirmationInfo } from '../shared/confirmation/ConfirmationInfo';
import { ConfirmationIds } from '../shared/ConfirmationIds';
import { useHoldConfirmationScreen } from './useHoldConfirmationScreen';

export const HoldConfirmationIds = { container: 'hold-confirmation-screen-container' } as const;

/** A room is being held for the guest until the evening. */
export function HoldConfirmationScreen() {
  const { t } = useLocale();
  const hold = useHoldConfirmationScreen();
  // The overlay comes after ConfirmationInfo because later siblings are drawn on top in React
  // Native.
  return (
    <View style={styles.screen} testID={HoldConfirmationIds.container}>
      <ConfirmationInfo
        booking={hold.booking}
        confirmationCode={hold.confirmationCode}
        confirmationCodes={hold.confirmationCodes}
        dateRange={hold.dateRange}
        isAuthenticated={hold.isAuthenticated}
        isInstantHold
        isReservationModified={false}
        onAddToCalendar={hold.onAddToCalendar}
        onBookAnotherRoom={hold.onBookAnotherRoom}
        onCancelReservation={hold.onCancelReservation}
        onHeaderClosePress={hold.close}
        optionalMessage={t('book.search.confirmation.holdTimeLimitMessage')}
        propertyAddress={hold.propertyAddress}
        propertyName={hold.propertyName}
        showModifyReservation={false}
      />
      <FullscreenBlurLoadingOverlay indicatorTestID={ConfirmationIds.loadingIndicator} visible={hold.isCanceling} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
