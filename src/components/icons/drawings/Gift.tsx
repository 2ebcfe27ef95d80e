/*
 * Draws lid, ribbon, box and bow as one path. The box has no top line of its own, as the lid's
 * lower edge at 10.49 closes it.
 */
import { Path } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** A wrapped box with a bow. */
export const GiftIcon = createIcon({
  viewBox: '0 0 20 21',
  size: [20, 21],
  takesRest: true,
  // No fill is set here, so the Path inherits the one from its parent.
  draw: ({ stroke = ink.brand, strokeWidth = 0.8 }) => (
    <Path
      d="M0.82 7.43a1.02 1.02 0 0 1 1.02-1.02h16.32a1.02 1.02 0 0 1 1.02 1.02v2.04a1.02 1.02 0 0 1-1.02 1.02h-16.32a1.02 1.02 0 0 1-1.02-1.02l0-2.04M10 6.41l0 13.26M17.14 10.49v7.14a2.04 2.04 0 0 1-2.04 2.04h-10.2a2.04 2.04 0 0 1-2.04-2.04v-7.14M5.41 6.41a2.55 2.55 0 0 1 0-5.1 8.16 4.9 90 0 1 4.59 5.1 8.16 4.9 90 0 1 4.59-5.1 2.55 2.55 0 0 1 0 5.1"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
