/*
 * Lays out the price block of the order cards: rate and fees, a divider, then the highlighted
 * total. Rate and total can come as plain text, as a drawn element or as both, and both forms are
 * handed to `PricingSummaryRow`. The amounts arrive formatted, and nothing checks here that they
 * add up.
 */
import type { ReactNode } from 'react';

import { PricingSummary, PricingSummaryDivider } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { useLocale } from '@/content/useLocale';

interface OrderSummaryCardPricingProps {
  /** Without one the rate has no row. */
  rateLabel?: string;
  /**
   * Used only along with `rateLabel`, as is `renderRateValue`: an empty label drops the row with
   * both.
   */
  rateValue?: string;
  /**
   * The fees row stays even when this is missing, as it has a fixed label.
   */
  estimatedFees?: string;
  /**
   * May come together with `renderTotalValue`: the booking card passes both for a stay paid in
   * money alone, so that the row can be read out as one.
   */
  totalValue?: string;
  /** Drawn in place of the plain values. */
  renderRateValue?: ReactNode;
  renderTotalValue?: ReactNode;
  rateLabelTestID?: string;
  rateValueTestID?: string;
  rateRowTestID?: string;
  feesValueTestID?: string;
  totalForStayLabelTestID?: string;
  totalRowTestID?: string;
}

/** The rate, what comes on top of it, and the total. */
export function OrderSummaryCardPricing({ rateLabel, ...props }: OrderSummaryCardPricingProps) {
  const { t } = useLocale();
  return (
    <>
      <PricingSummary>
        {rateLabel ? (
          <PricingSummaryRow
            label={rateLabel}
            labelTestID={props.rateLabelTestID}
            renderValue={props.renderRateValue}
            testID={props.rateRowTestID}
            value={props.rateValue}
            valueTestID={props.rateValueTestID}
          />
        ) : null}
        <PricingSummaryRow
          label={t('book.booking.orderSummaryCard.taxesAndFeesTotal')}
          value={props.estimatedFees}
          valueTestID={props.feesValueTestID}
        />
      </PricingSummary>
      <PricingSummaryDivider />
      <PricingSummary>
        <PricingSummaryRow
          isHighlighted
          label={t('book.booking.orderSummaryCard.totalForStay')}
          labelTestID={props.totalForStayLabelTestID}
          renderValue={props.renderTotalValue}
          testID={props.totalRowTestID}
          value={props.totalValue}
        />
      </PricingSummary>
    </>
  );
}
