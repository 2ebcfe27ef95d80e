/*
 * Chooses the buttons for a stay from three sources: what the hotel has told (live), whether the
 * room is only held, and whether the guest is signed in. Each button stands under its own
 * condition, and every press goes to the one press function with the name of its control. The
 * order in the markup is the order on the screen.
 */
import { StyleSheet, View } from 'react-native';

import { useCredentials } from '@/auth/useCredentials';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';
import { useLocale } from '@/content/useLocale';
import { ActionButton, ActionButtons } from '@/screens/booking/shared/confirmation/ActionButtons';

import type { LiveReservation } from './useLiveReservation';
import type { StayControl } from './useUpcomingStayDetailsAnalytics';

interface ReservationActionsProps {
  live: LiveReservation;
  /** The room is only held. */
  isInstantHold: boolean;
  press: (control: StayControl) => unknown;
}

const TEXTS = 'stays.upcomingStayDetails';

/** What a guest may do with the stay. Until the hotel has told, two buttons only keep their places. */
export function ReservationActions({ live, isInstantHold, press }: ReservationActionsProps) {
  const { t } = useLocale();
  const { isAuthenticated } = useCredentials();
  const { isEligibilityLoading, isCanceled } = live;
  // A signed-in guest can still book another room after a cancellation, so the section goes only
  // for the others.
  if (isCanceled && !isAuthenticated) return null; // nothing is left to do
  // One name serves as text key and as what press is told: 'addToCalendar' reads
  // 'stays.upcomingStayDetails.addToCalendar'.
  const describe = (control: StayControl) => ({
    label: t(`${TEXTS}.${control}`),
    onPress: () => press(control),
  });
  // A held room never gets the modify button, so while loading it shows only the skeleton for
  // cancel. Each skeleton stands just before the button it waits for, which then appears in the
  // same place.
  return (
    <ActionButtons title={t(`${TEXTS}.howCanWeHelpYou`)} titleTestID={TEST_IDS.reservation_actions_heading}>
      {isEligibilityLoading && !isInstantHold && (
        <ReservationActionSkeleton testID={TEST_IDS.reservation_actions_modify_skeleton} />
      )}
      {live.isModifiable && !isInstantHold && (
        <ActionButton
          {...describe('modifyReservation')}
          disableDoubleTap
          testID={TEST_IDS.reservation_actions_modify}
        />
      )}
      {isAuthenticated && (
        <ActionButton
          {...describe('bookAnotherRoom')}
          disableDoubleTap
          testID={TEST_IDS.reservation_actions_book_another}
        />
      )}
      {!isCanceled && (
        <ActionButton {...describe('addToCalendar')} testID={TEST_IDS.reservation_actions_add_to_calendar} />
      )}
      {isEligibilityLoading && <ReservationActionSkeleton testID={TEST_IDS.reservation_actions_cancel_skeleton} />}
      {live.isCancellable && (
        <ActionButton
          {...describe('cancelReservation')}
          isWide={isInstantHold}
          testID={TEST_IDS.reservation_actions_cancel}
        />
      )}
    </ActionButtons>
  );
}

/**
 * The shimmer's test ID is derived from the slot's, so the two skeletons stay distinct in tests.
 */
const ReservationActionSkeleton = ({ testID }: { testID: string }) => (
  <View style={styles.slot} testID={testID}>
    <ZANDSkeleton height={44} radius="round" testID={`${testID}-shimmer`} width="100%" />
  </View>
);

const styles = StyleSheet.create({
  slot: { borderRadius: theme.cornerRadius.full, flexBasis: '45%', flexGrow: 1, overflow: 'hidden' },
});
