/*
 * Draws the photos as one filled path with cut-outs.
 */
import { Path } from 'react-native-svg';

import { createIcon } from '../createIcon';

/** A stack of photos, always white. */
export const ImageIcon = createIcon({
  viewBox: '0 0 16 16',
  size: [16, 16],
  takesRest: true,
  // The even-odd rule turns the hills inside the front photo into a hole, so the background shows
  // through them.
  draw: () => (
    <Path
      d="M4.9 1H14a1.3 1.3 0 0 1 1.3 1.3v8.4A1.3 1.3 0 0 1 14 12H4.9a1.3 1.3 0 0 1-1.3-1.3V2.3A1.3 1.3 0 0 1 4.9 1ZM5 10.3h8.9L11 5.6 8.9 8.8 7.4 6.9ZM.7 4.4H2v8.2a1 1 0 0 0 1 1h9.3v1.3H2.6A1.9 1.9 0 0 1 .7 13Z"
      fill="white"
      fillRule="evenodd"
    />
  ),
});
