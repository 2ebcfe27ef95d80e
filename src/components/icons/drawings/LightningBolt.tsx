/*
 * Draws the bolt as one closed zigzag.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A lightning bolt. */
export const LightningBoltIcon = createIcon({
  viewBox: '0 0 48 48',
  size: 48,
  takesRest: true,
  // Width 2 on this 48-unit grid equals about 1.33 on a 32-unit one.
  draw: ({ stroke = ink.brand }) => <Lines d="M26.5 5v14.5H38L21.5 43V28.5H10Z" stroke={stroke} strokeWidth={2} />,
});
