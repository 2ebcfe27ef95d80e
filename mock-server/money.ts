/** Prices are counted in hundredths; answers carry them as numbers or as texts. */

export const toAmount = (hundredths: number): number => hundredths / 100;

export const toAmountText = (hundredths: number): string => (hundredths / 100).toFixed(2);
