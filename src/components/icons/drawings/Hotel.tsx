/*
 * Draws the tower first, then the wings and windows as a second path.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/** A tower between two wings; the fill is the tower's alone. */
export const HotelIcon = createIcon({
  viewBox: '0 0 20 20',
  size: [20, 20],
  takesRest: true,
  // The split keeps the fill off the wings. The order matters too: windows drawn before the tower
  // would be covered by its fill.
  draw: ({ stroke = ink.brand, fill = ink.brand, strokeWidth = 1.4 }) => (
    <>
      <Lines d="M4.7 19V1.6H15V19Z" stroke={stroke} strokeWidth={strokeWidth} fill={fill} />
      <Lines
        d="M4.7 8H0.9v11h3.8M15 8h3.8v11H15M7.15 4.9h0.2v0.2h-0.2ZM9.75 4.9h0.2v0.2h-0.2ZM12.35 4.9h0.2v0.2h-0.2ZM7.15 8.6h0.2v0.2h-0.2ZM9.75 8.6h0.2v0.2h-0.2ZM12.35 8.6h0.2v0.2h-0.2ZM7.15 12.3h0.2v0.2h-0.2ZM9.75 12.3h0.2v0.2h-0.2ZM12.35 12.3h0.2v0.2h-0.2Z"
        stroke={stroke}
        strokeWidth={strokeWidth}
      />
    </>
  ),
});
