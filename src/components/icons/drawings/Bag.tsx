import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A sack, tied at its neck. */
export const BagIcon = createIcon({
  viewBox: '0 0 16 16',
  size: [20, 20],
  takesRest: true,
  draw: ({ stroke = ink.brand, strokeWidth = 1.2 }) => (
    <Lines
      d="M5.5 5.3C3.4 6.9 1.7 9.4 1.7 11.6c0 2 1.5 3 3.4 3h5.8c1.9 0 3.4-1 3.4-3 0-2.2-1.7-4.7-3.8-6.3M5.5 5.3L4.3 2.2C5.6 1.2 6.7 2.6 8 1.9 9.3 2.6 10.4 1.2 11.7 2.2L10.5 5.3M5.1 5.3h5.8"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
