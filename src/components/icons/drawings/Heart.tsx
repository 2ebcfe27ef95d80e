/*
 * Draws a closed heart whose inside can take a colour.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A heart, outlined and, when asked for, filled. */
export const HeartIcon = createIcon({
  viewBox: '0 0 25 22',
  size: [25, 22],
  takesRest: true,
  // A fill leaves the outline at its own default, so a heart in one other colour needs both props.
  draw: ({ fill = 'none', stroke = ink.brand, strokeWidth = 1.5 }) => (
    <Lines
      d="M12.5 20.6L3 11.3a5.9 5.9 0 0 1 0-8.4 6 6 0 0 1 8.5 0l1 1 1-1a6 6 0 0 1 8.5 0 5.9 5.9 0 0 1 0 8.4Z"
      stroke={stroke}
      strokeWidth={strokeWidth}
      fill={fill}
    />
  ),
});
