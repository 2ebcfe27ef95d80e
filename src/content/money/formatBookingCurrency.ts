import { getAmountFormatter, toExactFixed } from './numberFormatters';

const amounts = getAmountFormatter('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** "$1,234.50 USD" or "1,234.50 EUR": how booking and stays write totals, taxes and fees. */
export const formatBookingCurrency = (amount?: number | null, currencyCode?: string | null): string => {
  if (amount === undefined || amount === null || !currencyCode) return '';
  return `${currencyCode === 'USD' ? '$' : ''}${amounts.format(amount)} ${currencyCode}`;
};

/** Plain digits for other programs, such as the wallet page. */
export const formatAmountToFixed = (amount?: number | null, decimals = 2): string =>
  toExactFixed(amount ?? 0, decimals);
