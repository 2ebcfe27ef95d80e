import { createIcon } from '../createIcon';
import { Lines } from '../Lines';
import { hotelWithThreeStars } from './hotelWithThreeStars';

/** The same hotel, always white and 48 by 48. */
export const HotelWithStarsIcon = createIcon({
  viewBox: '0 0 48 48',
  size: [48, 48],
  isFixed: true,
  draw: () => <Lines d={hotelWithThreeStars} stroke="white" strokeWidth={1.4} />,
});
