/*
 * Draws the key and its signal waves as lines, with the hole as a ring of the same colour.
 */
import { Circle } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A key that sends a signal, on the larger grid. */
export const KeyLargeLinkIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  // Only the stroke is read here, so a fill doesn't recolour the lines as it does in
  // DigitalKeyIcon. The ring's stroke is slightly thinner, 1.288 against 1.4.
  draw: ({ stroke = ink.disabled }) => (
    <>
      <Lines
        d="M14.32 11.98L25.67 23.33 25.77 26.37 22.73 26.27 21.45 24.99 18.87 25.17 18.87 22.41 17.95 21.49 15.38 21.68 15.38 18.92 11.38 14.92A6.76 6.76 0 1 1 14.32 11.98ZM19.47 9.67A3.2 3.2 0 0 1 21.93 12.13M20.23 6.05A6.9 6.9 0 0 1 25.55 11.37M21 2.43A10.6 10.6 0 0 1 29.17 10.6"
        stroke={stroke}
        strokeWidth={1.4}
      />
      <Circle cx={6.7} cy={7.3} r={1.3} stroke={stroke} strokeWidth={1.288} />
    </>
  ),
});
