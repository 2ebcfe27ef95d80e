import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A bed, seen from its foot. */
export const BedOutlineIcon = createIcon({
  viewBox: '0 0 32 32',
  size: [32, 32],

  draw: ({ stroke = ink.secondary, strokeWidth = 1.4 }) => (
    <Lines
      d="M5.2 17.2V9.4a3.2 3.2 0 0 1 3.2-3.2h15.2a3.2 3.2 0 0 1 3.2 3.2v7.8M10.2 17.2v-2.5a2.2 2.2 0 0 1 2.2-2.2h7.2a2.2 2.2 0 0 1 2.2 2.2v2.5M2.8 24.6v-4.2a3.2 3.2 0 0 1 3.2-3.2h20a3.2 3.2 0 0 1 3.2 3.2v4.2ZM4.6 24.6v2.6M27.4 24.6v2.6"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
