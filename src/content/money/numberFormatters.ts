import { toFormatterLocale } from '../localeCodes';

export interface AmountFormatter {
  /** Rounds the exact value first: 1.005 lies below the half, and plain `Intl` would make it 1.01. */
  format: (amount: number) => string;
}

/**
 * The amount with that many decimals, by its exact binary value, halves away from zero. Engines disagree about halves
 * in `toFixed`. An amount can only be a half when its doubled last place is a whole number, which is tested exactly;
 * then the multiplication is exact too. What rounds to nothing has no minus sign.
 */
export const toExactFixed = (amount: number, decimals: number): string => {
  const isHalfPossible = Number.isInteger(amount * 2 ** (decimals + 1));
  const scale = 10 ** decimals;
  const rounded = isHalfPossible
    ? ((Math.sign(amount) * Math.round(Math.abs(amount) * scale)) / scale).toFixed(decimals)
    : amount.toFixed(decimals);
  return Number(rounded) === 0 ? (0).toFixed(decimals) : rounded;
};

const formatters = new Map<string, AmountFormatter>();

const createFormatter = (locale: string, options: Intl.NumberFormatOptions): AmountFormatter => {
  const formatter = new Intl.NumberFormat(toFormatterLocale(locale), options);
  const decimals = formatter.resolvedOptions().maximumFractionDigits ?? 2;
  return { format: (amount) => formatter.format(Number(toExactFixed(amount, decimals))) };
};

/** Lists of prices format many amounts in each frame, so each formatter is made once. */
export const getAmountFormatter = (locale: string, options: Intl.NumberFormatOptions = {}): AmountFormatter => {
  const key = `${locale}|${JSON.stringify(options)}`;
  const formatter = formatters.get(key) ?? createFormatter(locale, options);
  formatters.set(key, formatter);
  return formatter;
};
