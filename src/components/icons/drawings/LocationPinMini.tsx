/*
 * Draws the pin and its inner ring as one path.
 */
import { createIcon } from '../createIcon';
import { Lines } from '../Lines';

/** A map pin, always white and 14 by 14. */
export const LocationPinMini = createIcon({
  viewBox: '0 0 14 14',
  size: [14, 14],
  isFixed: true,
  // The ring shares its centre, 7,5.9, with the pin's round head, so move them together.
  draw: () => (
    <Lines
      d="M7 13.1C4.3 10.68 2.1 8.8 2.1 5.9a4.9 4.9 0 1 1 9.8 0C11.9 8.8 9.7 10.68 7 13.1ZM5.4 5.9a1.6 1.6 0 1 0 3.2 0 1.6 1.6 0 1 0-3.2 0Z"
      stroke="white"
      strokeWidth={1.5}
    />
  ),
});
