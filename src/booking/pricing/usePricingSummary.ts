/*
 * Works out what a stay costs and writes it in the app's language. The hook supplies the language
 * and the translator; summarizePricing then derives the nights and the kind of rate once and hands
 * them to three helpers, for points, money and daily charges. Their results are spread into one
 * model, so their keys must stay distinct. Nothing is kept between calls.
 */
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import { type Translate, useLocale } from '@/content/useLocale';
import type { RoomRate } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { getDaysBetween } from '../dates/useDates';
import { getStayPoints } from '../rates/rateCost';
import { getRedemptionTypeRate, RedemptionType } from '../rates/redemption';
import { groupTaxesByDate, sumTaxes, type TaxDateGroup } from './groupTaxesByDate';

/** What a rate costs, chosen or booked long ago. */
export type SummarizedRate = Partial<
  Pick<
    RoomRate,
    | 'redemptionType'
    | 'redemptionQuantity'
    | 'totalRedemptionQuantity'
    | 'totalAmountBeforeTax'
    | 'totalAmountAfterTax'
    | 'totalTaxAmount'
    | 'currencyCode'
    | 'taxes'
  >
>;

interface PricedStay {
  /**
   * May be missing while nothing is chosen; the amounts are 0 then.
   */
  rate: SummarizedRate | null | undefined;
  roomCount: number;
  /** "yyyy-MM-dd", or empty. */
  startDate: string;
  endDate: string;
}

/**
 * What a stay costs, in figures and as guests read it. Amounts cover all rooms. A text is null where this kind of rate has
 * no such price; the numbers stay as the company named them, for the booking repeats them.
 */
export interface PricingSummaryModel {
  /** Nights. */
  daysLength: number;
  nightCountText: string;
  roomCount: number;
  roomCountText: string;
  redemptionType: RedemptionType;
  isPointsOnly: boolean;
  isPointsAndCash: boolean;
  /** For a night. */
  pointsFormatted: string | null;
  /**
   * For the whole stay. Both points texts are null for a cash rate.
   */
  pointsTotalFormatted: string | null;
  /** Before taxes and fees. */
  rateTotal: number;
  rateTotalFormatted: string | null;
  /**
   * 0 for a rate in points only, whatever tax amount the company names.
   */
  taxesAndFeesTotal: number;
  taxesAndFeesTotalFormatted: string;
  /**
   * Unlike rateTotalFormatted, this is written for a rate in points only as well.
   */
  totalBeforeTaxesFormatted: string;
  /** With taxes and fees. */
  totalForStay: number;
  totalForStayFormatted: string | null;
  /**
   * Fees and taxes together; the two lists below split the same charges.
   */
  taxesByDate: TaxDateGroup[];
  /** Whether the company tells fees from taxes. Of a booked stay it doesn't. */
  areFeesKnown: boolean;
  feesByDate: TaxDateGroup[];
  taxesAndServiceChargesByDate: TaxDateGroup[];
  feesTotal: number;
  feesTotalFormatted: string;
  taxesAndServiceChargesTotal: number;
  taxesAndServiceChargesTotalFormatted: string;
}

function summarizePoints(rate: SummarizedRate, nights: number, language: string) {
  // A cash rate gets both keys as null, so the model has the same shape for every kind of rate.
  if (getRedemptionTypeRate(rate.redemptionType) === RedemptionType.CASH) {
    return { pointsFormatted: null, pointsTotalFormatted: null };
  }
  return {
    pointsFormatted: formatPointsString(language, rate.redemptionQuantity ?? 0),
    pointsTotalFormatted: formatPointsString(language, getStayPoints(rate, nights)),
  };
}

function summarizeMoney(rate: SummarizedRate, isPointsOnly: boolean) {
  const write = (amount: number) => formatBookingCurrency(amount, rate.currencyCode);
  const { totalAmountBeforeTax: rateTotal = 0, totalAmountAfterTax: totalForStay = 0, totalTaxAmount = 0 } = rate;
  // With a tax amount of 12.5 a points-only rate gives 0 here, while totalForStay still carries
  // the company's 112.5.
  const taxesAndFeesTotal = isPointsOnly ? 0 : totalTaxAmount;
  return {
    rateTotal,
    rateTotalFormatted: isPointsOnly ? null : write(rateTotal),
    taxesAndFeesTotal,
    taxesAndFeesTotalFormatted: write(taxesAndFeesTotal),
    totalBeforeTaxesFormatted: write(rateTotal),
    totalForStay,
    totalForStayFormatted: isPointsOnly ? null : write(totalForStay),
  };
}

/**
 * Fees are the charges of type 'FEE', and whatever has another type or none goes to the taxes and
 * service charges. No charge is counted in both totals or left out of them. A charge of 6.00 due
 * on two days adds 12 to its total, since it stands in two day groups.
 */
function summarizeCharges({ taxes = [], currencyCode }: SummarizedRate, isPointsOnly: boolean) {
  const taxesByDate = groupTaxesByDate(taxes);
  const feesByDate = groupTaxesByDate(taxes.filter(({ type }) => type === 'FEE'));
  const taxesAndServiceChargesByDate = groupTaxesByDate(taxes.filter(({ type }) => type !== 'FEE'));
  // Only the totals drop to 0 for a rate in points; the lists by date still name the charges.
  const feesTotal = isPointsOnly ? 0 : sumTaxes(feesByDate);
  const taxesAndServiceChargesTotal = isPointsOnly ? 0 : sumTaxes(taxesAndServiceChargesByDate);
  return {
    taxesByDate,
    areFeesKnown: taxesByDate.some((day) => day.taxes.some(({ type }) => type !== '')),
    feesByDate,
    taxesAndServiceChargesByDate,
    feesTotal,
    feesTotalFormatted: formatBookingCurrency(feesTotal, currencyCode),
    taxesAndServiceChargesTotal,
    taxesAndServiceChargesTotalFormatted: formatBookingCurrency(taxesAndServiceChargesTotal, currencyCode),
  };
}

function summarizePricing(stay: PricedStay, language: string, t: Translate): PricingSummaryModel {
  const { roomCount, startDate, endDate } = stay;
  // An empty rate lets the helpers fall back on their defaults: amounts of 0 and no charges.
  const rate = stay.rate ?? {};
  // An empty date stops the chain with an empty string, which the last step turns into 0 nights.
  const daysLength = (startDate && endDate && getDaysBetween(startDate, endDate)) || 0;
  const redemptionType = getRedemptionTypeRate(rate.redemptionType);
  // Decides about the texts and tax totals in both helpers below, so it is worked out once and
  // passed on.
  const isPointsOnly = redemptionType === RedemptionType.NIVARO;
  return {
    daysLength,
    nightCountText: t(daysLength > 1 ? 'common.nights' : 'common.night'),
    roomCount,
    roomCountText: t(`book.booking.orderSummaryCard.${roomCount > 1 ? 'roomsLabel' : 'roomLabel'}`),
    redemptionType,
    isPointsOnly,
    isPointsAndCash: redemptionType === RedemptionType.TESSARO,
    ...summarizePoints(rate, daysLength, language),
    ...summarizeMoney(rate, isPointsOnly),
    ...summarizeCharges(rate, isPointsOnly),
  };
}

/** Everything that a summary of a stay's price shows. */
export function usePricingSummary({ rate, roomCount, startDate, endDate }: PricedStay): PricingSummaryModel {
  // Read from the store, so the texts are written anew when the guest changes the language.
  const language = useAppSelector(selectLanguage);
  const { t } = useLocale();
  return summarizePricing({ rate, roomCount, startDate, endDate }, language, t);
}
