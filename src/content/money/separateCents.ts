import { formatZandoroPoints } from './formatZandoroPoints';
import { toExactFixed } from './numberFormatters';

export interface SplitPrice {
  /** Sign and whole units, without grouping. */
  total: string;
  cents: string;
  /** Sign and whole units, grouped. */
  totalDecimalFormatting: string;
}

/** Parts of a price for cards that set the cents smaller. No price and zero give dashes. */
export const separateCents = (value?: number | string | null): SplitPrice => {
  const amount = Number(value);
  if (!value || Number.isNaN(amount)) return { total: '-', cents: '-', totalDecimalFormatting: '-' };
  const rounded = toExactFixed(amount, 2);
  const sign = rounded.startsWith('-') ? '-' : '';
  const [whole = '0', cents = '00'] = rounded.slice(sign.length).split('.');
  return { total: sign + whole, cents, totalDecimalFormatting: sign + formatZandoroPoints(Number(whole)) };
};

/** Shows the dashes of `separateCents` as "0", or as "00" where cents stand. Offered, not called yet. */
export const handleCurrencyZeroCentsFormatting = (value: number | string, isTwoDigits = false): string => {
  if (value === 0) return '00';
  if (value === '-' || value === '--') return isTwoDigits ? '00' : '0';
  return String(value);
};
