/*
 * Draws a filled disc and then its ring as two circles.
 */
import { Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** An empty radio button. */
export const RadioUnselected = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],
  isFixed: true,
  ignoresEmpty: true,
  // Disabled only chooses the default colours: a fill or stroke given by the caller still wins
  // over it.
  draw: ({
    disabled,
    fill = disabled ? ink.quaternary : ink.inverted,
    stroke = disabled ? ink.disabled : ink.primary,
  }) => (
    <>
      <Circle cx={12} cy={12} r={10} fill={fill} />
      <Circle cx={12} cy={12} r={10} stroke={stroke} />
    </>
  ),
});
