/*
 * Draws two heads and two pairs of shoulders as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A grown-up and a child. */
export const FamilyIcon = createIcon({
  viewBox: '0 0 13 12',
  size: [13, 12],
  takesRest: true,
  // A width of 0.8 on this 13-unit grid looks about as heavy as 1.5 on a 24-unit one.
  draw: ({ stroke = ink.brand, strokeWidth = 0.8 }) => (
    <Lines
      d="M2.3 3.2a2.3 2.3 0 1 0 4.6 0 2.3 2.3 0 1 0-4.6 0ZM0.8 11.2c0-2.7 1.6-4.3 3.8-4.3 1 0 1.9 0.3 2.6 1M8.1 6.9a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0ZM6.8 11.3c0.2-1.6 1.3-2.5 2.8-2.5s2.6 0.9 2.8 2.5"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
