/*
 * Adds an arrow to the shared phone path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';
import { phone } from './phone';

/** A phone with an arrow. */
export const MobileCheckoutIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // Shaft and head both open with absolute moves, so neither depends on where the phone's path
  // ends.
  draw: ({ stroke = ink.inverted }) => (
    <Lines d={`${phone}M11.4 15.6h9.2M17.2 12.2l3.4 3.4-3.4 3.4`} stroke={stroke} strokeWidth={1.4} />
  ),
});
