/*
 * Draws body, shackle and keyhole as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A padlock, on the larger grid. */
export const LockOutlineIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // The pieces meet by their numbers: the shackle ends on the body's top at 13.4, the keyhole's
  // slot starts under its circle at 21.5.
  draw: ({ stroke = ink.inverted }) => (
    <Lines
      d="M8.4 13.4h15.2a3 3 0 0 1 3 3v9.8a3 3 0 0 1-3 3h-15.2a3 3 0 0 1-3-3v-9.8a3 3 0 0 1 3-3ZM9.9 13.4V8.9a6.1 6.1 0 0 1 12.2 0v4.5M14.5 20a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0ZM16 21.5v2.8"
      stroke={stroke}
      strokeWidth={1.4}
    />
  ),
});
