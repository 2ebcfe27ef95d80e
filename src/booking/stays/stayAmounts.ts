import { roundToCents } from '@/content/money/roundToCents';
import type { RetrievedRoom } from '@/services/reservations/types';

import { getDaysBetween } from '../dates/useDates';

/** An amount as reservations hold it: a text in its shortest form. */
const toAmountText = (amount: number): string => String(roundToCents(amount));

interface StayTotals {
  beforeTax: number;
  tax: number;
}

/**
 * The money of one room's record: `roomRate` is one night before tax, `roomRevenue` all nights before tax. The stay costs
 * `roomRevenue` and `totalTaxAmount`. The totals of a rate cover all its rooms.
 */
export function getStayAmounts(
  { beforeTax, tax }: StayTotals,
  { nights, rooms = 1 }: { nights: number; rooms?: number },
) {
  return {
    roomRate: toAmountText(beforeTax / rooms / (nights || 1)),
    roomRevenue: toAmountText(beforeTax / rooms),
    totalTaxAmount: toAmountText(tax / rooms),
  };
}

const readAmount = (text: string | undefined): number => Number.parseFloat(text ?? '') || 0;

/** Of a stay that was looked up. Nothing where the hotel tells no price. */
export function readStayAmounts({ TotalBeforeTax, TotalAfterTax, CheckInDate, CheckOutDate }: Partial<RetrievedRoom>) {
  if (TotalBeforeTax === undefined && TotalAfterTax === undefined) return undefined;
  const beforeTax = readAmount(TotalBeforeTax);
  const tax = readAmount(TotalAfterTax) - beforeTax;
  return getStayAmounts({ beforeTax, tax }, { nights: getDaysBetween(CheckInDate ?? '', CheckOutDate ?? '') });
}
