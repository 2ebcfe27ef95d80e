/** Whichever of "," and "." comes last separates the decimals; a lone comma does too. */
const toDecimalPoint = (digits: string): string => {
  const isCommaDecimal = digits.lastIndexOf(',') > digits.lastIndexOf('.');
  return isCommaDecimal ? digits.replaceAll('.', '').replace(',', '.') : digits.replaceAll(',', '');
};

/**
 * Reads an amount as people and services write it: "$1,234.56" and "1.234,56 €" are the same. Anything else is 0.
 * Offered, not called yet.
 */
export const normalizeCurrencyValue = (value: unknown): number => {
  if (typeof value === 'number') return Number.isNaN(value) ? 0 : value;
  if (typeof value !== 'string') return 0;
  const text = value.replace(/[^\d,.-]/g, '');
  const isNegative = text.startsWith('-');
  const amount = Number(toDecimalPoint(isNegative ? text.slice(1) : text));
  if (Number.isNaN(amount)) return 0;
  return isNegative ? 0 - amount : amount;
};
