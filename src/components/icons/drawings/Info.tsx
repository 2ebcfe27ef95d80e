/*
 * Draws the circle and the mark as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** An exclamation mark in a circle. */
export const InfoIcon = createIcon({
  viewBox: '0 0 12 12',
  size: [12, 12],
  ignoresEmpty: true,
  draw: ({ stroke = ink.secondary }) => (
    <Lines
      d="M0.7 6a5.3 5.3 0 1 0 10.6 0 5.3 5.3 0 1 0-10.6 0ZM6 3.2v3.1M6 8.7v0.02"
      stroke={stroke}
      strokeWidth={1.15}
    />
  ),
});
