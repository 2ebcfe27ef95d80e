/*
 * Labels the check-in and check-out dates in the guest's language and hands them to
 * `StayRangeDateDisplay` as they came.
 */
import { StayRangeDateDisplay } from '@/components/PricingSummary/StayRangeDateDisplay';
import { useLocale } from '@/content/useLocale';

import { BookingIds } from '../BookingIds';

interface OrderSummaryCardDateRangeProps {
  /** Written for the guest. */
  checkInDateFormatted: string;
  checkOutDateFormatted: string;
}

/**
 * Only the start value gets a test id, although the id's name speaks of both dates.
 */
export function OrderSummaryCardDateRange({
  checkInDateFormatted,
  checkOutDateFormatted,
}: OrderSummaryCardDateRangeProps) {
  const { t } = useLocale();
  return (
    <StayRangeDateDisplay
      endLabel={t('book.booking.orderSummaryCard.checkOut')}
      endValue={checkOutDateFormatted}
      startLabel={t('book.booking.orderSummaryCard.checkIn')}
      startValue={checkInDateFormatted}
      testIds={{ startValue: BookingIds.startAndEndDateDetails }}
    />
  );
}
