/*
 * Draws the pin as one filled path with a round hole.
 */
import { Path } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** A solid map pin whose tip touches the bottom edge. */
export const PinIcon = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],
  takesRest: true,
  // A fill wins over color, and color over stroke; with none given, the pin takes ink.brand. The
  // even-odd rule cuts the hole.
  draw: ({ stroke, color = stroke, fill = color ?? ink.brand }) => (
    <Path
      d="M12 24C7.159999999999999 19.28 3.1999999999999993 14.864 3.1999999999999993 9.200000000000001a8.8 8.8 0 1 1 17.6 0C20.8 14.864 16.84 19.28 12 24ZM8.7 9.2a3.3 3.3 0 1 0 6.6 0a3.3 3.3 0 1 0 -6.6 0Z"
      fill={fill}
      fillRule="evenodd"
      stroke="none"
    />
  ),
});
