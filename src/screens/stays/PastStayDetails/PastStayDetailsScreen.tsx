/*
 * Shows a past stay with its hotel, dates, contact and price, and offers feedback and a new
 * booking. The exported screen leaves finding the reservation to a shared page for ended stays,
 * which renders the content below once it has one. The content gets its display values and both
 * actions from a single hook and spreads them over the shared detail components.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';

import { EndedStayPage } from '../shared/details/EndedStayPage';
import { StayContact } from '../shared/details/StayContact';
import { StayDetails } from '../shared/details/StayDetails';
import { StayHero } from '../shared/details/StayHero';
import { usePastStayDetails } from './usePastStayDetails';

/**
 * The content is passed as a component, not as an element, because the reservation it needs is
 * known only inside the page. The list name says which of the member's lists to look in.
 */
export const PastStayDetailsScreen = () => <EndedStayPage Content={PastStay} list="past" />;

/** A stay that is over: what it was, and how to come again. */
function PastStay({ reservation }: { reservation: Reservation }) {
  const { t } = useLocale();
  // The bottom inset is added to the container's padding, so that the buttons can be scrolled
  // clear of the system's bar at the edge of the screen.
  const { bottom } = useSafeAreaInsets();
  const { stay, price, isBookAgainLoading, leaveFeedback, bookAgain } = usePastStayDetails(reservation);
  // The overlay is a sibling of the scrolling container and not its child, so it doesn't scroll
  // with the content while a booking is prepared. Double taps are held off on Book Again, which
  // navigates away when it succeeds.
  return (
    <>
      <StayDetails.Container
        contentContainerStyle={{ paddingBottom: bottom + spacing['4xl'] }}
        testID={TEST_IDS.past_stay_details_screen}
      >
        <StayHero stay={stay} stayType="past" />
        <StayDetails.Summary
          checkInFormatted={stay.checkInFormatted}
          checkOutFormatted={stay.checkOutFormatted}
          orderNumber={reservation.confirmationNumber}
          propertyName={stay.propertyName}
        />
        <StayContact stay={stay} stayType="past" />
        <StayDetails.RoomDetails {...price} />
        <View style={styles.buttons}>
          <ZANDButton
            accessibilityHint={t('stays.pastStayDetails.feedbackAccessibilityHint')}
            accessibilityLabel={t('stays.pastStayDetails.feedbackAccessibilityLabel')}
            label={t('stays.pastStayDetails.feedback')}
            onPress={leaveFeedback}
            style={styles.button}
            testID={TEST_IDS.past_stay_details_leave_feedback}
            textStyle={styles.label}
            variant="secondary"
          />
          <ZANDButton
            disableDoubleTap
            label={t('stays.past.bookAgain')}
            onPress={bookAgain}
            style={styles.button}
            testID={TEST_IDS.past_stay_details_book_again}
            textStyle={styles.label}
            variant="secondary"
          />
        </View>
      </StayDetails.Container>
      <FullscreenBlurLoadingOverlay visible={isBookAgainLoading} />
    </>
  );
}

/**
 * Stands after the component that uses it, which works because the component reads it when it
 * renders, but it has to stay above the styles, which read it at once.
 */
const { spacing } = theme;

/**
 * Two buttons at 47% take up 94% of the row and leave 6% for the gap: in a row of 360 that is
 * 169.2 each and 21.6 between. If the gap needs more, the second button wraps, and growing lets
 * each fill its own row.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md, padding: spacing.base },
  button: { flexBasis: '47%', flexGrow: 1, minHeight: 44, width: 'auto' },
  label: { textAlign: 'center' },
});
