/**
 * Sets the bounds for counts of rooms and guests, and forces a count into them.
 */
export const counterLimits = {
  rooms: { minValue: 1, maxValue: 9 },
  adults: { minValue: 1, maxValue: 4 },
  children: { minValue: 0, maxValue: 8 },
} as const;

/**
 * Both ends are allowed: for adults 0 becomes 1, and 6 becomes 4.
 */
export const clampCount = (count: number, { minValue, maxValue }: { minValue: number; maxValue: number }): number =>
  Math.min(Math.max(count, minValue), maxValue);
