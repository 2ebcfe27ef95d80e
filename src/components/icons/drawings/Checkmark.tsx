import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A tick that always keeps its own size. */
export const CheckmarkIcon = createIcon({
  viewBox: '0 0 13 10',
  size: [13, 10],
  isFixed: true,
  ignoresEmpty: true,
  draw: ({ stroke = ink.inverted, strokeWidth = 2 }) => (
    <Lines d="M12 1L4.7 9L1 5.3" stroke={stroke} strokeWidth={strokeWidth} />
  ),
});
