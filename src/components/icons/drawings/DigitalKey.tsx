/*
 * Draws the key and its signal waves as lines, with the hole as a small disc.
 */
import { Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A key that sends a signal. */
export const DigitalKeyIcon = createIcon({
  viewBox: '0 0 27 24',
  size: [27, 24],
  takesRest: true,
  // Defaults run from left to right, so stroke can lean on fill: a fill alone colours the whole
  // key, while a given stroke replaces it everywhere, hole included.
  draw: ({ fill = ink.primary, stroke = fill }) => (
    <>
      <Lines
        d="M12.09 9.75L21.87 19.53 21.95 22.15 19.33 22.07 18.23 20.96 16.01 21.12 16.01 18.74 15.22 17.95 13 18.11 13 15.73 9.55 12.29A5.82 5.82 0 1 1 12.09 9.75ZM16.46 7.76A2.7 2.7 0 0 1 18.54 9.84M17.13 4.63A5.9 5.9 0 0 1 21.67 9.17M17.79 1.5A9.1 9.1 0 0 1 24.8 8.51"
        stroke={stroke}
        strokeWidth={1.4}
      />
      <Circle cx={5.5} cy={5.7} r={0.6} fill={stroke} stroke={stroke} strokeWidth={1.288} />
    </>
  ),
});
