/*
 * Lists the rows that lead to the details of a booking. Three states follow one another: a
 * skeleton while the hotel is asked, nothing if its answer could not be had, and the rows once it
 * is there. A press only passes on the name of its control.
 */
import { StyleSheet, View } from 'react-native';

import { DetailsNavRow } from '@/components/DetailsNavRow/DetailsNavRow';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';
import { useLocale } from '@/content/useLocale';

import { StaysIds } from '../shared/StaysIds';
import type { LiveReservation } from './useLiveReservation';
import type { StayControl } from './useUpcomingStayDetailsAnalytics';

interface ReservationRowsProps {
  live: LiveReservation;
  press: (control: StayControl) => unknown;
}

/**
 * Rows and skeleton are both drawn from this list, so they agree in number and order. An entry
 * holds the control, its text key and its test ID; "as const" keeps the literal names, which press
 * needs to accept them as StayControl.
 */
const rows = [
  ['roomDetails', 'book.roomsAndRates.roomDetailsTitle', StaysIds.stayDetailsRoomDetails],
  ['totalForStay', 'book.booking.orderSummaryCard.totalForStay', TEST_IDS.upcoming_stay_total_for_stay],
  ['cancellationPolicy', 'stays.cancellationPolicy.screenTitle', TEST_IDS.reservation_actions_cancellation_policy],
] as const;

/** What was booked, at which price, and how it can be canceled: all of it only the hotel tells. */
export function ReservationRows({ live, press }: ReservationRowsProps) {
  const { t } = useLocale();
  // Loading has to be looked at first: while it lasts the answer may not be loaded either, and the
  // next line would leave a gap where the rows will come.
  if (live.isEligibilityLoading) return <DetailsNavRowsSkeleton />;
  if (!live.isRetrieveLoaded) return null;
  return (
    <View style={styles.rows}>
      {rows.map(([control, label, testID]) => (
        <DetailsNavRow key={control} label={t(label)} onPress={() => press(control)} testID={testID} />
      ))}
    </View>
  );
}

const DetailsNavRowsSkeleton = () => (
  <View style={styles.rows} testID={TEST_IDS.reservation_actions_details_nav_skeleton}>
    {rows.map(([control]) => (
      <View key={control} style={styles.placeholder}>
        <ZANDSkeleton height={16} width="55%" />
        <ZANDSkeleton height={16} width={16} />
      </View>
    ))}
  </View>
);

const { color, spacing } = theme;

const styles = StyleSheet.create({
  rows: { borderBottomWidth: 1, borderColor: color.border.default.subtle },
  placeholder: {
    alignItems: 'center',
    borderColor: color.border.default.subtle,
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: spacing.base,
  },
});
