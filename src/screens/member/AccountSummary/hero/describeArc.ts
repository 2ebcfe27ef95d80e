/** In degrees, clockwise from the top. The arc is the upper half of a circle. */
export const ARC_CONFIG = { START_ANGLE: -90, END_ANGLE: 90 } as const;

const write = (value: number) => value.toFixed(2);

function findPoint(x: number, y: number, radius: number, angle: number): string {
  const radians = (angle * Math.PI) / 180;
  return `${write(x + radius * Math.sin(radians))} ${write(y - radius * Math.cos(radians))}`;
}

/** The path of an arc between two angles. */
export function describeArc(x: number, y: number, radius: number, start: number, end: number): string {
  const isLarge = end - start > 180 ? 1 : 0;
  return `M ${findPoint(x, y, radius, start)} A ${radius} ${radius} 0 ${isLarge} 1 ${findPoint(x, y, radius, end)}`;
}
