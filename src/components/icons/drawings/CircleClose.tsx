/*
 * Draws a circle and a cross as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A cross in a circle. */
export const CircleCloseIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // Both figures centre on 16,16: the circle spans 1.8 to 30.2, the cross 11 to 21.
  draw: ({ stroke = ink.inverted }) => (
    <Lines
      d="M1.8 16a14.2 14.2 0 1 0 28.4 0 14.2 14.2 0 1 0-28.4 0ZM21 11L11 21M11 11l10 10"
      stroke={stroke}
      strokeWidth={1.4}
    />
  ),
});
