/** Sums and differences of money as decimals are off by a tiny bit: 131.3 - 131.2 isn't 0.1. */
export const roundToCents = (amount: number): number => Math.round(amount * 100) / 100;
