/*
 * Draws broken eye outlines and a slash as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** An eye crossed out. */
export const EyeOffIcon = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],

  // The lids are two open curves with gaps at the upper left and lower right, near the ends of the
  // slash.
  draw: ({ stroke = ink.secondary, strokeWidth = 1.5 }) => (
    <Lines
      d="M9.8 5.3a9.6 9.6 0 0 1 2.2-0.2C16 5.1 19.4 7.4 22.2 12a17 17 0 0 1-2.9 3.6M16.9 17.4A9.7 9.7 0 0 1 12 18.9C8 18.9 4.6 16.6 1.8 12a15.3 15.3 0 0 1 5.3-5.4M9.8 9.8a3.1 3.1 0 0 0 4.4 4.4M3.6 3.6L20.4 20.4"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
