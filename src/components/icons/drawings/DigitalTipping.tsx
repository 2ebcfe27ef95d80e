/*
 * Draws a heart and, over it, a dollar sign in the same stroke and width.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A heart with a dollar sign. */
export const DigitalTippingIcon = createIcon({
  viewBox: '0 0 32 32',
  size: [32, 32],

  // The two are separate elements because the 0.98 opacity belongs to the heart alone; joined into
  // one path, they would have to share it.
  draw: ({ stroke = ink.secondary, strokeWidth = 1.4 }) => (
    <>
      <Lines
        d="M16 27.63l-10.65-10.94a7.1 7.1 0 1 1 10.65-9.37 7.1 7.1 0 1 1 10.65 9.37Z"
        stroke={stroke}
        strokeWidth={strokeWidth}
        opacity={0.98}
      />
      <Lines
        d="M19.44 11.73a2.67 2.67 0 0 0-2.49-1.63h-1.98a2.49 2.49 0 0 0 0 4.99h2.06a2.49 2.49 0 0 1 0 4.99h-1.98a2.67 2.67 0 0 1-2.49-1.64M16 8.55V10.1M16 20.08v1.54"
        stroke={stroke}
        strokeWidth={strokeWidth}
      />
    </>
  ),
});
