/*
 * Draws a ringed disc and a smaller dot on it.
 */
import { Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** A chosen radio button. */
export const RadioSelected = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],
  isFixed: true,
  // The dot must come second, or the larger disc would cover it.
  draw: () => (
    <>
      <Circle cx={12} cy={12} r={10} fill={ink.inverted} stroke={ink.brand} />
      <Circle cx={12} cy={12} r={5.5} fill={ink.brand} />
    </>
  ),
});
