/*
 * Draws the car as one stroked path, so body, mirrors, lamps and wheels share one colour.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A car, seen from the front. */
export const CarOutlineIcon = createIcon({
  viewBox: '0 0 33 32',
  size: 32,
  takesRest: true,
  // Of the props, draw reads the stroke alone; the width stays 1.4 in view box units.
  draw: ({ stroke = ink.brand }) => (
    <Lines
      d="M7.6 13.4L9.6 7.5A2.8 2.8 0 0 1 12.2 5.6h8.6a2.8 2.8 0 0 1 2.6 1.9l2 5.9M4.4 23.2v-6a3.8 3.8 0 0 1 3.8-3.8h16.6a3.8 3.8 0 0 1 3.8 3.8v6ZM7 11H4.4M26 11h2.6M8.3 18.1h3M21.7 18.1h3M14.2 18.8h4.6M6.6 23.2v2.4a1.4 1.4 0 0 0 1.4 1.4h1.2a1.4 1.4 0 0 0 1.4-1.4v-2.4M22.4 23.2v2.4a1.4 1.4 0 0 0 1.4 1.4H25a1.4 1.4 0 0 0 1.4-1.4v-2.4"
      stroke={stroke}
      strokeWidth={1.4}
    />
  ),
});
