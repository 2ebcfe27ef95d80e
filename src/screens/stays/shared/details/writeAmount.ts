import { readNumber } from '@/booking/rates/readNumber';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import type { Translate } from '@/content/useLocale';

type Amount = string | number | undefined;

/** An amount as reservations hold it, for the guest. Nothing where it is missing, which isn't the same as 0. */
export const writeAmount = (amount: Amount, currencyCode: string): string =>
  amount === '' ? '' : formatBookingCurrency(readNumber(amount), currencyCode);

interface Payment {
  currencyCode: string;
  points: Amount;
  language: string;
}

/** What the stay came to: "30,000 Points", and money only where some was due beside them. */
export function writeCost(amount: Amount, { currencyCode, points, language }: Payment, t: Translate): string {
  const money = writeAmount(amount, currencyCode);
  if (!points || !(Number(points) > 0)) return money;
  const pointsText = `${formatPointsString(language, points)} ${t('book.search.points')}`;
  return Number(amount) > 0 ? `${pointsText} + ${money}` : pointsText;
}
