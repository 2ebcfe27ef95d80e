/*
 * Adds a tick to the shared phone path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';
import { phone } from './phone';

/** A phone with a tick. */
export const MobileCheckInIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // The tick opens with an absolute move, so it doesn't depend on where the phone's path ends.
  draw: ({ stroke = ink.primary }) => <Lines d={`${phone}M20.4 12.6l-5.6 6-3-3`} stroke={stroke} strokeWidth={1.4} />,
});
