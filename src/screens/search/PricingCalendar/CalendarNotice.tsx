/*
 * Shows one notice at most: failed prices with a button to retry, or the special rate that the
 * hotel lacks. A failure comes first when both are true, so the notice about the rate waits until
 * nothing has failed. With neither, it draws nothing.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { SearchNotice } from '@/screens/search/shared/notice/SearchNotice';
import { useSpecialRateLabel } from '@/screens/search/shared/rateChoice/useSpecialRateLabel';
import { useAppSelector } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';

interface CalendarNoticeProps {
  /** Some prices couldn't be loaded. */
  hasFailed: boolean;
  /** The hotel doesn't sell the special rate. */
  isRateMissing: boolean;
  onRetry: () => void;
}

/** Tells apart why days have no price, or another than the guest asked for. */
export function CalendarNotice({ hasFailed, isRateMissing, onRetry }: CalendarNoticeProps) {
  const { t } = useLocale();
  // Stands before the early return although the label may go unused: React needs the same hooks in
  // the same order at each render.
  const rate = useSpecialRateLabel({
    specialRate: useAppSelector(booking.selectPricingCalendarSpecialRate),
    specialRateType: useAppSelector(booking.selectPricingCalendarSpecialRateType),
    coupon: useAppSelector(booking.selectCoupon),
  });
  if (!hasFailed && !isRateMissing) return null;
  return (
    <View style={styles.place}>
      {hasFailed ? (
        <SearchNotice
          action={{ label: t('common.retry'), onPress: onRetry }}
          message={t('book.pricingCalendar.pricesFailed')}
        />
      ) : (
        <SearchNotice message={t('book.pricingCalendar.rateMissing', { rate })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { ...formColumn, paddingBottom: theme.spacing.sm } });
