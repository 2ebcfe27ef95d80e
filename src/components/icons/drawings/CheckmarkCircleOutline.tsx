/*
 * Draws a circle and a tick as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A tick in a circle. */
export const CheckmarkCircleOutlineIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // Two half arcs make the circle, since one arc can't end where it starts.
  draw: ({ stroke = ink.inverted }) => (
    <Lines
      d="M1.8 16a14.2 14.2 0 1 0 28.4 0a14.2 14.2 0 1 0 -28.4 0ZM22.4 11.6l-8.6 9.2-4.2-4.2"
      stroke={stroke}
      strokeWidth={1.4}
    />
  ),
});
