import { StyleSheet, View } from 'react-native';

import { usePricingSummary } from '@/booking/pricing/usePricingSummary';
import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { PricingSummary, PricingSummaryDivider } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { StayRangeDateDisplay } from '@/components/PricingSummary/StayRangeDateDisplay';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import type { RateDetailsParams } from '@/navigation/bookingParams';
import type { NightlyRateEntry } from '@/services/availability/types';

import { getNightPrice, getPerNightRate } from '../shared/pricing/nightPrice';
import { NightlyPrices } from '../shared/pricing/NightlyPrices';
import { ChosenRoom } from './ChosenRoom';
import { RateCharges } from './RateCharges';
import { StayTotal } from './StayTotal';

/** The service may write dates that nobody can read. */
const listNights = (entries: readonly NightlyRateEntry[] = []): string[] =>
  entries
    .filter(({ date }) => !Number.isNaN(DateUtils.getTime(date)))
    .sort(DateUtils.sortByDate('date'))
    .map(({ date }) => date);

/** The stay, and its price from the single nights to the total. */
export function RatePricing({ rate, room, roomName, stay }: RateDetailsParams) {
  const { t } = useLocale();
  const { startDate, endDate, roomCount } = stay;
  const { checkInDateFormatted, checkOutDateFormatted } = useStayRangeDateDisplay({ startDate, endDate });
  const summary = usePricingSummary({ rate, roomCount, startDate, endDate });
  const { daysLength, nightCountText, rateTotal, totalBeforeTaxesFormatted } = summary;
  return (
    <>
      <View style={styles.dates}>
        <ZANDText style={styles.nights}>{`${daysLength} ${nightCountText}`}</ZANDText>
        <StayRangeDateDisplay
          endLabel={t('book.roomsAndRates.checkOut')}
          endValue={checkOutDateFormatted}
          startLabel={t('book.roomsAndRates.checkIn')}
          startValue={checkInDateFormatted}
        />
      </View>
      <PricingSummaryDivider />
      <ChosenRoom rate={rate} roomName={roomName ?? room.roomName} summary={summary} />
      <PricingSummaryDivider />
      <PricingSummary>
        <NightlyPrices
          nights={listNights(rate.nightlyRate)}
          price={getNightPrice(summary, getPerNightRate(summary, rate.currencyCode), t)}
          texts="book.roomsAndRates"
        />
        {rateTotal !== 0 && (
          <PricingSummaryRow
            isHighlighted
            label={t('book.roomsAndRates.totalBeforeTaxes')}
            value={totalBeforeTaxesFormatted}
          />
        )}
      </PricingSummary>
      <RateCharges currencyCode={rate.currencyCode} summary={summary} />
      {(summary.isPointsOnly || summary.totalForStay !== 0) && (
        <>
          <PricingSummaryDivider />
          <StayTotal qualifiedPoints={rate.qualifiedPoints} summary={summary} />
        </>
      )}
    </>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  dates: { alignItems: 'center', gap: spacing.sm },
  nights: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
});
