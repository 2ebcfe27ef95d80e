/*
 * Draws the pin and its inner ring as one path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A map pin. */
export const LocationPinOutlineIcon = createIcon({
  viewBox: '0 0 16 17',
  size: 16,
  takesRest: true,
  // The tip lies at 16 in a box 17 high, which leaves a unit for the stroke.
  draw: ({ stroke = ink.inverted }) => (
    <Lines
      d="M8 16C4.59 13 1.8 10.8 1.8 7.2a6.2 6.2 0 1 1 12.4 0C14.2 10.8 11.41 13 8 16ZM5.9 7.2a2.1 2.1 0 1 0 4.2 0 2.1 2.1 0 1 0-4.2 0Z"
      stroke={stroke}
      strokeWidth={1.6}
    />
  ),
});
