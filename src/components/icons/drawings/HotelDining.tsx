/*
 * Gives a shared binoculars path its colour and width.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';
import { binoculars } from './binoculars';

/** Binoculars, for finding a place to eat. */
export const HotelDiningIcon = createIcon({
  viewBox: '0 0 32 32',
  size: [32, 32],

  // The defaults apply to undefined alone, so a null stroke is passed on as null.
  draw: ({ stroke = ink.secondary, strokeWidth = 1.4 }) => (
    <Lines d={binoculars} stroke={stroke} strokeWidth={strokeWidth} />
  ),
});
