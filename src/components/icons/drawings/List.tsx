/*
 * Draws three bullets and three lines as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A bulleted list. */
export const ListIcon = createIcon({
  viewBox: '0 0 14 14',
  size: [14, 14],

  draw: ({ stroke = ink.inverted }) => (
    <Lines d="M1.4 2.4h.01M1.4 7h.01M1.4 11.6h.01M5 2.4h8M5 7h8M5 11.6h8" stroke={stroke} strokeWidth={1.6} />
  ),
});
