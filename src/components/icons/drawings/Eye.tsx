/*
 * Draws the lids and the iris as one stroked path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** An open eye. */
export const EyeIcon = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],

  // The iris is a circle of radius 3.1 around 12,12, the middle of the grid.
  draw: ({ stroke = ink.secondary, strokeWidth = 1.5 }) => (
    <Lines
      d="M1.8 12C4.6 7.4 8 5.1 12 5.1S19.4 7.4 22.2 12C19.4 16.6 16 18.9 12 18.9S4.6 16.6 1.8 12ZM8.9 12a3.1 3.1 0 1 0 6.2 0 3.1 3.1 0 1 0-6.2 0Z"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
