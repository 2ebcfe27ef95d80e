/*
 * Draws the pin's body and then a disc on its head.
 */
import { Path, Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** A solid map pin with a white middle, for busy backgrounds. */
export const PinInvertedIcon = createIcon({
  viewBox: '0 0 28 36',
  size: [28, 36],
  takesRest: true,
  // The middle is painted, not cut out, so the background can't show through. It must follow the
  // body, which would otherwise cover it.
  draw: ({ fill = ink.brand }) => (
    <>
      <Path
        d="M14 36C6.74 28.88 0.8000000000000007 22.144 0.8000000000000007 13.6a13.2 13.2 0 1 1 26.4 0C27.2 22.144 21.259999999999998 28.88 14 36Z"
        fill={fill}
        stroke="none"
      />
      <Circle cx={14} cy={13.6} r={5.6} fill={ink.inverted} stroke="none" />
    </>
  ),
});
