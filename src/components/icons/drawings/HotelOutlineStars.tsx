/*
 * Draws the same path as HotelWithStarsIcon, but with a stroke and width that the caller can
 * change.
 */
import { createIcon } from '../createIcon';
import { Lines } from '../Lines';
import { hotelWithThreeStars } from './hotelWithThreeStars';

/** A hotel under three stars. */
export const HotelOutlineStarsIcon = createIcon({
  viewBox: '0 0 48 48',
  size: [48, 48],
  takesRest: true,
  // White and 1.4 are only defaults here.
  draw: ({ stroke = 'white', strokeWidth = 1.4 }) => (
    <Lines d={hotelWithThreeStars} stroke={stroke} strokeWidth={strokeWidth} />
  ),
});
