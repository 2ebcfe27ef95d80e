import { StyleSheet } from 'react-native';

import type { PricingSummaryModel } from '@/booking/pricing/usePricingSummary';
import { PricingSummary } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { PricingSummaryTotalValue } from '@/components/PricingSummary/PricingSummaryTotalValue';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';

import { ChargesByDay } from '../shared/pricing/ChargesByDay';
import { getNightPrice, getPerNightRate } from '../shared/pricing/nightPrice';
import { NightlyPrices } from '../shared/pricing/NightlyPrices';

interface PricingDetailsProps {
  summary: PricingSummaryModel;
  startDate: string;
  currencyCode: string;
}

const TEXTS = 'book.booking.orderSummaryCard';

const listNights = (startDate: string, count: number): string[] =>
  count === 0 ? [] : DateUtils.createRange(count - 1, startDate).map((night) => DateUtils.formatDate(night));

/** The price of a stay, night by night and charge by charge, up to its total. */
export function PricingDetails({ summary, startDate, currencyCode }: PricingDetailsProps) {
  const { t } = useLocale();
  const { isPointsOnly, isPointsAndCash, pointsTotalFormatted } = summary;
  const perNightRate = getPerNightRate(summary, currencyCode);
  const kind = { isPointsOnly, isPointsAndCash, pointsFormatted: pointsTotalFormatted };
  return (
    <>
      <PricingSummary>
        {(isPointsOnly || perNightRate) && (
          <NightlyPrices
            nights={listNights(startDate, summary.daysLength)}
            price={getNightPrice(summary, perNightRate, t)}
            texts={TEXTS}
          />
        )}
        <PricingSummaryRow
          isHighlighted
          label={t(`${TEXTS}.totalBeforeTaxesAndFees`)}
          renderValue={
            <PricingSummaryTotalValue
              {...kind}
              formattedValue={summary.rateTotalFormatted}
              style={theme.typography.fonts.semiBold.normal}
            />
          }
        />
      </PricingSummary>
      {!isPointsOnly && (
        <>
          <ChargesByDay
            currencyCode={currencyCode}
            days={summary.feesByDate}
            title={t(`${TEXTS}.fees`)}
            total={summary.feesTotalFormatted}
            totalLabel={t(`${TEXTS}.feesTotal`)}
          />
          <ChargesByDay
            currencyCode={currencyCode}
            days={summary.taxesAndServiceChargesByDate}
            title={t(`${TEXTS}.estimatedTaxesAndServiceCharges`)}
            total={summary.taxesAndServiceChargesTotalFormatted}
            totalLabel={t(`${TEXTS}.${summary.areFeesKnown ? 'totalTaxesAndServiceCharges' : 'taxesAndFeesTotal'}`)}
          />
        </>
      )}
      <ZANDDivider height={StyleSheet.hairlineWidth} />
      <PricingSummaryRow
        isHighlighted
        label={t(`${TEXTS}.totalForStay`)}
        renderValue={
          <PricingSummaryTotalValue {...kind} formattedValue={summary.totalForStayFormatted} variant="big" />
        }
      />
    </>
  );
}
