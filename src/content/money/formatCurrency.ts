/*
 * Writes amounts of money and finds currency symbols through shared number formatters. Both
 * functions take the same style for a currency code, so a code that isn't three letters never
 * reaches the formatter.
 */
import { getAmountFormatter } from './numberFormatters';

const DEFAULT_LOCALE = 'en-US';

export interface CurrencyFormat {
  amount?: number;
  currencyCode?: string;
  /** A content locale, such as "fr-ca". */
  locale?: string;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  showSymbol?: boolean;
}

/** A service may leave the currency out: its amount is then shown bare, never as dollars, and never throws. */
const getStyle = (currency: string): Intl.NumberFormatOptions =>
  /^[a-z]{3}$/i.test(currency) ? { style: 'currency', currency } : { style: 'decimal' };

/**
 * The minimum is capped by the maximum, since Intl throws when it is larger: a maximum of 0 turns
 * the default minimum of 2 into 0.
 */
export const formatCurrency = ({
  amount = 0,
  currencyCode = 'USD',
  locale,
  minimumFractionDigits: minimum = 2,
  maximumFractionDigits: maximum,
  showSymbol = true,
}: CurrencyFormat): string =>
  getAmountFormatter(locale || DEFAULT_LOCALE, {
    ...(showSymbol ? getStyle(currencyCode) : { style: 'decimal' }),
    minimumFractionDigits: maximum === undefined ? minimum : Math.min(minimum, maximum),
    ...(maximum === undefined ? {} : { maximumFractionDigits: maximum }),
  }).format(amount);

export const getCurrencySymbol = ({
  currencyCode,
  locale,
}: Pick<CurrencyFormat, 'currencyCode' | 'locale'>): string => {
  if (!currencyCode || currencyCode === 'USD') return '$';
  // Formats zero and strips digits, spaces and separators, so "€0.00" leaves "€".
  const zero = getAmountFormatter(locale || DEFAULT_LOCALE, getStyle(currencyCode)).format(0);
  return zero.replace(/[\d\s.,]/g, '') || '$';
};
