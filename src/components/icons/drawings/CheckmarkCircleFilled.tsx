/*
 * Draws a filled disc with a tick over it.
 */
import { Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { Lines } from '../Lines';

/** A tick on a disc. */
export const CheckmarkCircleFilledIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // The disc must come first: later SVG elements paint over earlier ones, so it would hide the
  // tick.
  draw: ({ fill = '#178217', stroke = 'white' }) => (
    <>
      <Circle cx={16} cy={16} r={14.2} fill={fill} stroke={stroke} strokeWidth={1.4} />
      <Lines d="M22.4 11.6l-8.6 9.2-4.2-4.2" stroke={stroke} strokeWidth={1.4} />
    </>
  ),
});
