import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A magnifying glass whose handle runs out of the picture. */
export const BookAnotherStayIcon = createIcon({
  viewBox: '0 0 32 32',
  size: 32,
  takesRest: true,
  draw: ({ stroke = ink.primary }) => (
    <Lines d="M1.8 13.6a11.8 11.8 0 1 0 23.6 0 11.8 11.8 0 1 0-23.6 0ZM22 22L34 34" stroke={stroke} strokeWidth={1.4} />
  ),
});
