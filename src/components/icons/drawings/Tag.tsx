/*
 * Draws the tag's hole and its outline as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A price tag. */
export const TagIcon = createIcon({
  viewBox: '0 0 21 21',
  size: [21, 21],
  takesRest: true,
  // The outline's last arc returns to its start at 1.36,4.42, so the shape closes without a
  // closing command.
  draw: ({ stroke = ink.brand, strokeWidth = 1.5 }) => (
    <Lines
      d="M4.93 5.95a1.02 1.02 0 1 0 2.04 0 1.02 1.02 0 1 0-2.04 0M1.36 4.42v5.28a2.04 2.04 0 0 0 0.6 1.44l7.86 7.86a2.46 2.46 0 0 0 3.48 0l5.7-5.7a2.46 2.46 0 0 0 0-3.48l-7.86-7.86a2.04 2.04 0 0 0-1.44-0.6h-5.28a3.06 3.06 0 0 0-3.06 3.06"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
