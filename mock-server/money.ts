/** Prices are counted in hundredths; answers carry them as numbers or as texts. */

export const toAmount = (hundredths: number): number => hundredths / 100;

/** Thousands of times in one search, where `toFixed` would take a third of the answer's time. */
export function toAmountText(hundredths: number): string {
  const cents = hundredths % 100;
  return `${Math.trunc(hundredths / 100)}.${cents < 10 ? '0' : ''}${cents}`;
}
