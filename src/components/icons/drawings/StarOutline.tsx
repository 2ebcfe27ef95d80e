/*
 * Draws a closed five-pointed star as lines.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A star in outline. */
export const StarOutlineIcon = createIcon({
  viewBox: '0 0 32 32',
  size: [32, 32],
  takesRest: true,
  ignoresEmpty: true,
  // Only stroke and width are read from the props here; a fill isn't passed on to the lines.
  draw: ({ stroke = ink.brand, strokeWidth = 1.4 }) => (
    <Lines
      d="M16.00 2.70L19.98 11.62L29.70 12.65L22.44 19.19L24.46 28.75L16.00 23.87L7.54 28.75L9.56 19.19L2.30 12.65L12.02 11.62Z"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
