import { hasPrice } from '@/booking/rates/rateCost';
import type { RateWithPlan } from '@/store/types/selection';

/** What a card shows of its rate whoever looks at it. */
export const getRateFigures = (rate: RateWithPlan) => ({
  rate,
  rateName: rate.ratePlan?.ratePlanName ?? '',
  currencyCode: rate.currencyCode || 'USD',
  value: hasPrice(rate) ? rate.averageAmountToDisplay : undefined,
  totalForStay: rate.totalAmountToDisplay,
  redemptionType: rate.redemptionType,
  redemptionQuantity: rate.redemptionQuantity,
});
