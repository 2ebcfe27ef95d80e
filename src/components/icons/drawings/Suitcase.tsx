/*
 * Draws body, handle and side panels as one filled path.
 */
import { Path } from 'react-native-svg';

import { createIcon } from '../createIcon';
import { ink } from '../ink';

/** A suitcase with two straps. */
export const SuitcaseIcon = createIcon({
  viewBox: '0 0 12 12',
  size: [12, 12],
  takesRest: true,
  // The straps are gaps, not lines: the body starts at 2.9, the left panel ends at 2.1. The
  // even-odd rule opens the handle.
  draw: ({ fill = ink.brand }) => (
    <Path
      d="M4.2 2.9V2A1.3 1.3 0 0 1 5.5.7h1A1.3 1.3 0 0 1 7.8 2v.9H9.1V11.2H2.9V2.9ZM5.1 2.9h1.8V2a.4.4 0 0 0-.4-.4h-1a.4.4 0 0 0-.4.4ZM2.1 2.9V11.2H1.7A1.2 1.2 0 0 1 .5 10V4.1A1.2 1.2 0 0 1 1.7 2.9ZM9.9 2.9h.4a1.2 1.2 0 0 1 1.2 1.2V10a1.2 1.2 0 0 1-1.2 1.2H9.9Z"
      fill={fill}
      fillRule="evenodd"
    />
  ),
});
