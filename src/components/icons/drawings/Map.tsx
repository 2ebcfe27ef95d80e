/*
 * Draws three streets running down and five running across.
 */
import { createIcon } from '../createIcon';
import { Lines } from '../Lines';

/** A grid of streets. */
export const MapIcon = createIcon({
  viewBox: '0 0 231 195',
  size: [231, 195],
  takesRest: true,
  // The lines end 3 units inside the box, enough for half the default width, 2.5.
  draw: ({ stroke = '#F4F4F4', strokeWidth = 5 }) => (
    <Lines
      d="M62 3L26 192M133 3L103 192M208 3L186 192M3 44L228 10M3 86L228 56M3 122L228 98M3 156L228 138M3 188L228 176"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
