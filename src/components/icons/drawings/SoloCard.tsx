/*
 * Draws a rounded card and its stripe as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A payment card. */
export const SoloCardIcon = createIcon({
  viewBox: '0 0 40 40',
  size: [40, 40],
  ignoresEmpty: true,
  // The stripe runs from 4.6 to 35.4, exactly the card's two sides, so a new card width needs a
  // new stripe.
  draw: ({ stroke = ink.brand, strokeWidth = 1.5 }) => (
    <Lines
      d="M7.8 9.2h24.4a3.2 3.2 0 0 1 3.2 3.2v15.2a3.2 3.2 0 0 1-3.2 3.2h-24.4a3.2 3.2 0 0 1-3.2-3.2v-15.2a3.2 3.2 0 0 1 3.2-3.2ZM4.6 15.6h30.8"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
