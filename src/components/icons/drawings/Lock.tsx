/*
 * Draws body, shackle and keyhole as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A padlock. */
export const LockIcon = createIcon({
  viewBox: '0 0 20 20',
  size: [20, 20],

  // The shackle is open below and ends at 8.4, the body's top edge, so moving one means moving the
  // other.
  draw: ({ stroke = ink.secondary, strokeWidth = 1.2 }) => (
    <Lines
      d="M5.4 8.4h9.2a2 2 0 0 1 2 2v5.9a2 2 0 0 1-2 2h-9.2a2 2 0 0 1-2-2v-5.9a2 2 0 0 1 2-2ZM6.2 8.4V5.6a3.8 3.8 0 0 1 7.6 0v2.8M9.1 12.5a0.9 0.9 0 1 0 1.8 0 0.9 0.9 0 1 0-1.8 0ZM10 13.4v1.6"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
