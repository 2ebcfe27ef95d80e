/*
 * Shows a stay that was canceled, from the reservation that the surrounding page supplies. One
 * hook turns the reservation into texts and looks up its price, another books the hotel again.
 * While the lookup runs, a spinner fills the page. After it the dates and the cancellation show in
 * either case, and a notice with a retry takes the place of a missing price.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardNotice } from '@/components/Card/CardNotice';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';

import { EndedStayPage } from '../shared/details/EndedStayPage';
import { StayDetails } from '../shared/details/StayDetails';
import { StayHero } from '../shared/details/StayHero';
import { usePastStaysActions } from '../shared/usePastStaysActions';
import { useCanceledStayDetails } from './useCanceledStayDetails';

/**
 * The content is mounted with a reservation already found, so its hooks can count on having one.
 */
export const CanceledStayDetailsScreen = () => <EndedStayPage Content={CanceledStay} list="cancelled" />;

/** A stay that won't take place: what it would have been, and how to book the hotel after all. */
function CanceledStay({ reservation }: { reservation: Reservation }) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { stay, cancellationNumber, cancellationDate, price, isLoading, retry } = useCanceledStayDetails(reservation);
  const { handleBookAgainPress, isBookAgainLoading } = usePastStaysActions();
  // Stands below the hooks, which have to run in the same order on each render.
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <FullscreenLoadingSpinner />
      </View>
    );
  }
  // The button to book again sits outside the choice between price and notice, so a failed lookup
  // doesn't take it away. The overlay lies beside the scrolled container and not in it, so it
  // doesn't move with the content.
  return (
    <>
      <StayDetails.Container contentContainerStyle={{ paddingBottom: bottom + spacing['4xl'] }}>
        <StayHero stay={stay} stayType="cancelled" />
        <StayDetails.Summary
          cancellationDate={cancellationDate}
          checkInFormatted={stay.checkInFormatted}
          checkOutFormatted={stay.checkOutFormatted}
          orderNumber={cancellationNumber}
          propertyName={stay.propertyName}
          stayType="cancellation"
        />
        {price ? (
          <StayDetails.RoomDetails {...price} />
        ) : (
          <View style={styles.notice}>
            <CardNotice message={t('stays.canceledStayDetails.priceFailed')} onRetry={retry} />
          </View>
        )}
        <ZANDButton
          disableDoubleTap
          label={t('stays.past.bookAgain')}
          onPress={() => handleBookAgainPress(reservation, stay.propertyName)}
          style={styles.button}
          testID={TEST_IDS.canceled_stay_details_book_again}
          variant="secondary"
        />
      </StayDetails.Container>
      <FullscreenBlurLoadingOverlay visible={isBookAgainLoading} />
    </>
  );
}

/**
 * Read when the components render, by which time the module has run to its end, so it may stand
 * below them.
 */
const { color, spacing } = theme;

const styles = StyleSheet.create({
  loading: { backgroundColor: color.background.default.lightest, flex: 1 },
  notice: { marginHorizontal: spacing.base, marginTop: spacing.base },
  button: { margin: spacing.base, minHeight: 44, width: 'auto' },
});
