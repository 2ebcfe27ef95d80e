/*
 * Draws a closed five-pointed star with its own fill and stroke.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A star, filled and outlined. */
export const StarIcon = createIcon({
  viewBox: '0 0 12 12',
  size: [20, 20],
  takesRest: true,
  ignoresEmpty: true,
  // The 12-unit grid is sized 20 by 20, so the 0.6 stroke comes out about 1 wide.
  draw: ({ fill = ink.brand, stroke = ink.brand, strokeWidth = 0.6 }) => (
    <Lines
      d="M6.00 0.90L7.52 4.31L11.23 4.70L8.46 7.20L9.23 10.85L6.00 8.98L2.77 10.85L3.54 7.20L0.77 4.70L4.48 4.31Z"
      stroke={stroke}
      strokeWidth={strokeWidth}
      fill={fill}
    />
  ),
});
