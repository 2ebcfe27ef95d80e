import { hasRateBadge, type RateBadgeMatchContext } from './rateBadges';

interface Rate {
  ratePlanCode: string;
  redemptionType?: string | null;
  averageAmountAfterTax?: number;
}

/** A rate without an amount is never cheaper than another. Of equal rates the first counts. */
const findCheapest = <R extends Rate>(rates: readonly R[]): R | undefined =>
  rates.reduce<R | undefined>((cheapest, rate) => {
    if (!cheapest) return rate;
    const isCheaper = (rate.averageAmountAfterTax ?? Infinity) < (cheapest.averageAmountAfterTax ?? Infinity);
    return isCheaper ? rate : cheapest;
  }, undefined);

const preferIfAny = <R>(rates: readonly R[], isPreferred: (rate: R) => boolean): readonly R[] => {
  const preferred = rates.filter(isPreferred);
  return preferred.length > 0 ? preferred : rates;
};

/** The rate that stands for a hotel: the cheapest of the special rate that was asked for, else the cheapest of all. */
export function getBestRoomRate<R extends Rate>(
  roomRates: readonly (R | null | undefined)[] | null | undefined,
  bookWithPoints: boolean,
  context?: RateBadgeMatchContext,
): R | undefined {
  const rates = (roomRates ?? []).filter((rate): rate is R => Boolean(rate));
  const payable = bookWithPoints ? rates : rates.filter(({ redemptionType }) => !redemptionType);
  const priced = preferIfAny(payable, ({ averageAmountAfterTax }) => (averageAmountAfterTax ?? 0) > 0);
  return findCheapest(
    context ? preferIfAny(priced, ({ ratePlanCode }) => hasRateBadge(ratePlanCode, context)) : priced,
  );
}
