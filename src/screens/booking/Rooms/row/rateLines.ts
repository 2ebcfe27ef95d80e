import { isPaidInPoints } from '@/booking/rates/rateCost';
import { getRedemptionTypeRate, RedemptionType } from '@/booking/rates/redemption';
import type { RateWithPlan } from '@/store/types/selection';

/** More than these are shown only on request. */
export const COLLAPSED_LINES = 2;

const isInPointsAndMoney = ({ redemptionType }: RateWithPlan): boolean =>
  getRedemptionTypeRate(redemptionType) === RedemptionType.TESSARO;

/**
 * What a room shows of its rates in money or in points: a line for each card, and one for all rates in points and money
 * together.
 */
export function getRateLines(rates: readonly RateWithPlan[], bookWithPoints: boolean, isExpanded: boolean) {
  const payable = rates.filter((rate) => isPaidInPoints(rate) === bookWithPoints);
  const group = payable.filter(isInPointsAndMoney);
  const cards = payable.filter((rate) => !isInPointsAndMoney(rate));
  const groupLines = group.length > 0 ? 1 : 0;
  return {
    cards: isExpanded ? cards : cards.slice(0, COLLAPSED_LINES - groupLines),
    group,
    canExpand: cards.length + groupLines > COLLAPSED_LINES,
  };
}

/** Rooms that share a code may bring the same plan twice. */
export function getRateKey(rates: readonly RateWithPlan[], index: number): string {
  const code = rates[index]?.ratePlanCode ?? '';
  const before = rates.slice(0, index).filter(({ ratePlanCode }) => ratePlanCode === code).length;
  return before === 0 ? code : `${code}-${before + 1}`;
}
