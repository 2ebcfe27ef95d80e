import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A person: head and shoulders. */
export const AccountIcon = createIcon({
  viewBox: '0 0 20 20',
  size: [20, 20],
  takesRest: true,
  draw: ({ stroke = ink.brand, strokeWidth = 1.2 }) => (
    <Lines
      d="M6.1 5.4a3.9 3.9 0 1 0 7.8 0 3.9 3.9 0 1 0-7.8 0ZM2.6 18.6a7.4 7.4 0 0 1 14.8 0Z"
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  ),
});
