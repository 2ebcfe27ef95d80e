/*
 * Draws two overlapping bubbles as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** Two speech bubbles. */
export const ChatIcon = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],

  // The rear bubble is left open where it meets the front one, so no line shows through there.
  draw: ({ stroke = ink.secondary, strokeWidth = 1.4 }) => (
    <Lines
      d="M17.4 8.6V5.4A2.4 2.4 0 0 0 15 3H4.4A2.4 2.4 0 0 0 2 5.4v10.9l3.3-2.9h3.1M8.4 10.8a2.2 2.2 0 0 1 2.2-2.2h9.2a2.2 2.2 0 0 1 2.2 2.2v5.4a2.2 2.2 0 0 1-2.2 2.2h-8.1l-3.3 2.9Z"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
