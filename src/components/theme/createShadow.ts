/**
 * A box shadow looks the same on phones and in browsers, and a box that clips its content keeps it: the older shadow
 * colour, offset and elevation styles do neither.
 */
export function createShadow(color: string, x: number, y: number, opacity: number, blurRadius: number) {
  const alpha = Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0');
  return { boxShadow: `${x}px ${y}px ${blurRadius}px ${color}${alpha}` };
}
