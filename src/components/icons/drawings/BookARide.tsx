import { Path, Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** A map pin with a light body. */
export const BookARideIcon = createIcon({
  viewBox: '0 0 22 30',
  size: [22, 30],
  takesRest: true,
  draw: ({ fill, stroke = fill ?? ink.primary }) => (
    <>
      <Path
        d="M11 29C5.5 23.4 1 17.72 1 11a10 10 0 1 1 20 0C21 17.72 16.5 23.4 11 29Z"
        fill={ink.inverted}
        stroke={stroke}
      />
      <Circle cx={11} cy={11} r={5} fill={stroke} />
      <Circle cx={11} cy={11} r={2.6} fill={ink.inverted} />
    </>
  ),
});
