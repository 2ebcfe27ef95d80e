/*
 * Shows the price parts of a booking: the dates of a stay, and a summary with rows, a divider and
 * three highlighted totals for money, points and both together. Long labels and a large amount in
 * yen show how a row copes with little space.
 */
import { PricingSummary, PricingSummaryDivider } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { PricingSummaryTotalValue } from '@/components/PricingSummary/PricingSummaryTotalValue';
import { StayRangeDateDisplay } from '@/components/PricingSummary/StayRangeDateDisplay';

import { State } from '../State';

/**
 * The base of the three totals; the other two copy it and override what differs.
 */
const money = { isPointsOnly: false, isPointsAndCash: false, pointsFormatted: null, formattedValue: '$1,334.50 USD' };
const points = { ...money, isPointsOnly: true, pointsFormatted: '45,000', formattedValue: null };
/**
 * Keeps formattedValue from money, so it has 18,000 points and $1,334.50 USD at once, while points
 * sets that value to null.
 */
const both = { ...money, isPointsAndCash: true, pointsFormatted: '18,000' };

/**
 * The totals are keyed by pointsFormatted. React turns keys into strings, so they are "null",
 * "45,000" and "18,000"; a second price without points would clash with the first.
 */
export const Prices = () => (
  <>
    <State name="Dates of a stay">
      <StayRangeDateDisplay endLabel="Checkout" endValue="Jul 11" startLabel="Check-In" startValue="Jul 9" />
    </State>
    <State name="Summary">
      <PricingSummary>
        <PricingSummaryRow label="Best Available Rate, Flexible" value="$1,234.50 USD" />
        <PricingSummaryRow label="Estimated Taxes and Service Charges for Two Rooms" value="12,345,678.00 JPY" />
        <PricingSummaryDivider />
        {[money, points, both].map((price) => (
          <PricingSummaryRow
            isHighlighted
            key={price.pointsFormatted}
            label="Total for Stay"
            renderValue={<PricingSummaryTotalValue {...price} variant="big" />}
          />
        ))}
      </PricingSummary>
    </State>
  </>
);
