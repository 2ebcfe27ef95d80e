import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { usePricingSummary } from '@/booking/pricing/usePricingSummary';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { BookingIds } from '../shared/BookingIds';
import { InfoSection } from '../shared/pricing/InfoSection';
import { joinPolicies } from '../shared/pricing/joinPolicies';
import { CorviaSubscriptionRow } from './CorviaSubscriptionRow';
import { PricingDetails } from './PricingDetails';
import { PropertyHeader } from './PropertyHeader';
import { RoomRateSummary } from './RoomRateSummary';

const TEXTS = 'book.booking.orderSummaryCard';

/** A room and a rate that were chosen or booked: what they cost, and what they ask of the guest. */
export function RoomRateDetailsScreen() {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.RoomRateDetails>>();
  const { selectedRate: rate, selectedRoom, startDate, endDate } = params;
  const summary = usePricingSummary({ rate, roomCount: params.roomCount, startDate, endDate });
  return (
    <View style={styles.screen} testID={BookingIds.roomRateDetailsScreen}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: spacing['8xl'] + bottom }]}
        showsVerticalScrollIndicator={false}
        tabIndex={0}
      >
        <View style={styles.card}>
          <PropertyHeader endDate={endDate} hotelName={params.selectedProperty.hotelName} startDate={startDate} />
          <ZANDDivider height={StyleSheet.hairlineWidth} />
          <RoomRateSummary
            adultCount={params.adultCount}
            childCount={params.childCount}
            ratePlanName={rate.ratePlan?.ratePlanName ?? rate.ratePlanName}
            roomName={selectedRoom.roomName}
            summary={summary}
          />
          <ZANDDivider height={StyleSheet.hairlineWidth} />
          <PricingDetails currencyCode={rate.currencyCode} startDate={startDate} summary={summary} />
          <CorviaSubscriptionRow rate={rate} />
        </View>
        <InfoSection
          content={selectedRoom.roomDescription || t(`${TEXTS}.roomDetailsPlaceholder`)}
          title={t(`${TEXTS}.roomDetails`)}
        />
        <InfoSection content={t('book.roomsAndRates.cancelDisclaimer')} title={t(`${TEXTS}.disclaimer`)} />
        <InfoSection content={joinPolicies(rate)} title={t(`${TEXTS}.reservationPolicies`)} />
      </ScrollView>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, gap: spacing.xl, paddingHorizontal: spacing.base, paddingTop: spacing.base },
  card: {
    ...shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.base,
    padding: spacing.base,
  },
});
