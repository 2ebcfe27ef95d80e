import Supercluster from 'supercluster';

import type { ClusteredMarker, Clustering, Coordinate, Region } from './types';

interface Group {
  coordinate: Coordinate;
  members: readonly ClusteredMarker[];
}

/** How much beyond the view is filled too, as a share of its size: a finger then finds markers there. */
const MARGIN = 0.5;
const DEFAULT_RADIUS = 40;

type Box = [west: number, south: number, east: number, north: number];

function getBox({ latitude, longitude, latitudeDelta, longitudeDelta }: Region, stretch: number): Box {
  const [high, wide] = [latitudeDelta * (0.5 + MARGIN), longitudeDelta * (0.5 + MARGIN)];
  const [west, east] = [(longitude - wide) / stretch, (longitude + wide) / stretch];
  return [west, Math.max(-90, latitude - high), east, Math.min(90, latitude + high)];
}

function join(one: Group, other: Group): Group {
  const members = [...one.members, ...other.members];
  const getMiddle = (axis: keyof Coordinate) =>
    (one.coordinate[axis] * one.members.length + other.coordinate[axis] * other.members.length) / members.length;
  return { coordinate: { latitude: getMiddle('latitude'), longitude: getMiddle('longitude') }, members };
}

/**
 * A group's mark is larger than the radius of a close look, and stands where none of its members may be: whatever it
 * would cover joins it. Single markers are left to the radius.
 */
function joinCovered(all: readonly Group[], pointsPerDegree: number, gap: number): Group[] {
  const touches = (one: Group, other: Group): boolean => {
    if (one.members.length + other.members.length === 2) return false;
    const across = one.coordinate.longitude - other.coordinate.longitude;
    const up = one.coordinate.latitude - other.coordinate.latitude;
    return Math.hypot(across, up / Math.cos((one.coordinate.latitude * Math.PI) / 180)) * pointsPerDegree < gap;
  };
  const settled: Group[] = [];
  const waiting = [...all];
  for (let group = waiting.pop(); group; group = waiting.pop()) {
    const current = group;
    const covered = settled.findIndex((other) => touches(current, other));
    // What they have become stands elsewhere, and is compared with all others anew.
    if (covered < 0) settled.push(current);
    else waiting.push(join(current, settled.splice(covered, 1)[0]!));
  }
  return settled;
}

/** What to draw in a region on a map of this width: markers that stand alone, in their order, and groups of the others. */
export function groupMarkers(
  { markers, radius = DEFAULT_RADIUS, stretch = 1, minPoints = 2, gap = 0 }: Omit<Clustering, 'renderCluster'>,
  region: Region,
  width: number,
): { singles: ClusteredMarker[]; groups: Group[] } {
  if (markers.length === 0 || width <= 0 || region.longitudeDelta <= 0) return { singles: [], groups: [] };
  // One level alone, as large as the world is at this very zoom, so that the radius holds between whole zooms too.
  const pointsPerDegree = width / region.longitudeDelta;
  const extent = Math.round(360 * pointsPerDegree);
  const index = new Supercluster<{ place: number }>({ minZoom: 0, maxZoom: 0, extent, radius, minPoints });
  // Places are moved together from the sides, which makes the circle around each an ellipse.
  index.load(
    markers.map(({ coordinate }, place) => ({
      type: 'Feature',
      properties: { place },
      geometry: { type: 'Point', coordinates: [coordinate.longitude / stretch, coordinate.latitude] },
    })),
  );

  const found = index.getClusters(getBox(region, stretch), 0).map(({ geometry, properties }): Group => {
    const [squeezed = 0, latitude = 0] = geometry.coordinates;
    const leaves = 'cluster_id' in properties ? index.getLeaves(properties.cluster_id, Infinity) : [{ properties }];
    const members = leaves.map((leaf) => markers[leaf.properties.place]).filter((marker) => marker !== undefined);
    return { coordinate: { latitude, longitude: squeezed * stretch }, members };
  });
  const joined = joinCovered(found, pointsPerDegree, gap);
  const alone = new Set(joined.flatMap(({ members }) => (members.length === 1 ? members : [])));
  return {
    singles: markers.filter((marker) => alone.has(marker)),
    groups: joined.filter(({ members }) => members.length > 1),
  };
}
