import type { PricingSummaryModel } from '@/booking/pricing/usePricingSummary';
import { getDateFormatForLocale, upperFirstDateString } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import type { DateValue } from '@/content/dates/parseDate';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import type { Translate } from '@/content/useLocale';

/** The money for one night, spread evenly over the stay; nothing when there is none to pay. */
export const getPerNightRate = (
  { isPointsOnly, rateTotal, daysLength }: PricingSummaryModel,
  currencyCode: string | undefined,
): string | undefined =>
  isPointsOnly || !rateTotal ? undefined : formatBookingCurrency(rateTotal / Math.max(1, daysLength), currencyCode);

/** "$129.00 USD", "15,000 Points" or "7,500 Points + $45.00 USD", which breaks only before the plus. */
export function getNightPrice(
  { isPointsOnly, pointsFormatted }: Pick<PricingSummaryModel, 'isPointsOnly' | 'pointsFormatted'>,
  perNightRate: string | undefined,
  t: Translate,
): string {
  const points = pointsFormatted && `${pointsFormatted} ${t('book.search.points')}`;
  const parts = [points, !isPointsOnly && perNightRate].flatMap((part) => part || []);
  return parts.map((part) => part.replaceAll(' ', '\u00a0')).join(' +\u00a0');
}

/** "Thu, 07/09/26". */
export const writeDay = (date: DateValue, language: string): string =>
  upperFirstDateString(
    DateUtils.formatDate(date, getDateFormatForLocale(language, 'writtenWithWeekDay'), language),
    'writtenWithWeekDay',
  );
