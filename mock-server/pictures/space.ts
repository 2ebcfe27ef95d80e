import { outline, type Point } from './drawing';

/** Metres to the right, up and away become a point on the sheet. */
export type View = (x: number, y: number, z: number) => Point;

export type Camera = {
  /** How high the eye is, in metres. */
  eye: number;
  /** How large a metre is at a distance of one metre. */
  focus: number;
  /** Where the horizon lies on the sheet. */
  horizon: number;
  centre?: number;
};

export const createView =
  ({ eye, focus, horizon, centre = 600 }: Camera): View =>
  (x, y, z) => {
    const scale = focus / Math.max(z, 0.2);
    return [centre + x * scale, horizon - (y - eye) * scale];
  };

/** The same space with its origin at a spot on the ground and turned about it. */
export const turn = (view: View, left: number, away: number, angle: number): View => {
  const [sine, cosine] = [Math.sin(angle), Math.cos(angle)];
  return (x, y, z) => view(left + x * cosine - z * sine, y, away + x * sine + z * cosine);
};

/** A flat upright surface: metres along it, up, and out of it towards the viewer. */
export type Wall = {
  width: number;
  height: number;
  /** 0 lies in the shade, 1 in full sun. */
  light: number;
  at: (along: number, up: number, out?: number) => Point;
};

export type Spot = readonly [x: number, z: number];

export const makeBase = (x: number, z: number, width: number, depth: number): Spot[] => [
  [x, z],
  [x + width, z],
  [x + width, z + depth],
  [x, z + depth],
];

/**
 * The walls that can be seen of a building with this ground plan, anticlockwise from the left front corner.
 * `sun` says from where light comes, in the plan's own directions.
 */
export function getWalls(view: View, base: readonly Spot[], bottom: number, height: number, sun: Spot): Wall[] {
  return base
    .map(([x, z], index): Wall => {
      const [nextX, nextZ] = base[(index + 1) % base.length] ?? [x, z];
      const width = Math.hypot(nextX - x, nextZ - z) || 1;
      const [dx, dz] = [(nextX - x) / width, (nextZ - z) / width];
      const light = Math.min(1, Math.max(0, 0.5 + 0.5 * (dz * sun[0] - dx * sun[1])));
      const at: Wall['at'] = (along, up, out = 0) =>
        view(x + dx * along + dz * out, bottom + up, z + dz * along - dx * out);
      return { width, height, light, at };
    })
    .filter(({ width, at }) => at(0, 0)[0] < at(width, 0)[0]);
}

/** A rectangle on a wall. */
export const onWall = ({ at }: Wall, along: number, up: number, width: number, height: number, out = 0): string =>
  outline(
    at(along, up, out),
    at(along + width, up, out),
    at(along + width, up + height, out),
    at(along, up + height, out),
  );

/** A rectangle that lies flat: a floor, a table top, a road. */
export const onGround = (view: View, x: number, z: number, width: number, depth: number, up = 0): string =>
  outline(view(x, up, z), view(x + width, up, z), view(x + width, up, z + depth), view(x, up, z + depth));
