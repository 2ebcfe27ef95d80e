import type { PricingSummaryModel } from '@/booking/pricing/usePricingSummary';
import { PricingSummary } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { useLocale } from '@/content/useLocale';

import { ChargesByDay } from '../shared/pricing/ChargesByDay';

interface RateChargesProps {
  summary: PricingSummaryModel;
  currencyCode: string;
}

/** Fees and taxes: day by day, or in one when the company doesn't tell their days. */
export function RateCharges({ summary, currencyCode }: RateChargesProps) {
  const { t } = useLocale();
  const { feesByDate, taxesAndServiceChargesByDate, taxesAndFeesTotal, taxesAndFeesTotalFormatted } = summary;
  if (summary.isPointsOnly) return null;

  const taxesTotalLabel = summary.areFeesKnown
    ? t('book.roomsAndRates.totalTaxesAndServiceCharges')
    : t('book.booking.orderSummaryCard.taxesAndFeesTotal');
  const taxesTitle = t('book.roomsAndRates.estimatedTaxesAndServiceCharges');
  if (summary.taxesByDate.length === 0) {
    return taxesAndFeesTotal > 0 ? (
      <PricingSummary>
        <PricingSummaryRow isHighlighted label={taxesTitle} />
        <PricingSummaryRow label={t('book.roomsAndRates.taxesAndFees')} value={taxesAndFeesTotalFormatted} />
        <PricingSummaryRow isHighlighted label={taxesTotalLabel} value={taxesAndFeesTotalFormatted} />
      </PricingSummary>
    ) : null;
  }
  return (
    <>
      <ChargesByDay
        currencyCode={currencyCode}
        days={feesByDate}
        title={t('book.roomsAndRates.fees')}
        total={summary.feesTotalFormatted}
        totalLabel={t('book.roomsAndRates.feesTotal')}
      />
      <ChargesByDay
        currencyCode={currencyCode}
        days={taxesAndServiceChargesByDate}
        title={taxesTitle}
        total={summary.taxesAndServiceChargesTotalFormatted}
        totalLabel={taxesTotalLabel}
      />
    </>
  );
}
