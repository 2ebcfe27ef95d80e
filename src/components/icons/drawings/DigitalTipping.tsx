import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A heart with a dollar sign. */
export const DigitalTippingIcon = createIcon({
  viewBox: '0 0 32 32',
  size: [32, 32],

  draw: ({ stroke = ink.secondary, strokeWidth = 1.4 }) => (
    <>
      <Lines
        d="M16 27.63l-10.65-10.94a7.1 7.1 0 1 1 10.65-9.37 7.1 7.1 0 1 1 10.65 9.37Z"
        stroke={stroke}
        strokeWidth={strokeWidth}
        opacity={0.98}
      />
      <Lines
        d="M20 11.9a3.1 3.1 0 0 0-2.9-1.9h-2.3a2.9 2.9 0 0 0 0 5.8h2.4a2.9 2.9 0 0 1 0 5.8h-2.3a3.1 3.1 0 0 1-2.9-1.9M16 8.2V10M16 21.6v1.8"
        stroke={stroke}
        strokeWidth={strokeWidth}
      />
    </>
  ),
});
