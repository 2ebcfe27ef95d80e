import Supercluster from 'supercluster';

import type { ClusteredMarker, Clustering, Coordinate, Region } from './types';

interface Group {
  id: number;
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

/** What to draw in a region on a map of this width: markers that stand alone, in their order, and groups of the others. */
export function groupMarkers(
  { markers, radius = DEFAULT_RADIUS, stretch = 1, minPoints = 2 }: Omit<Clustering, 'renderCluster'>,
  region: Region,
  width: number,
): { singles: ClusteredMarker[]; groups: Group[] } {
  if (markers.length === 0 || width <= 0 || region.longitudeDelta <= 0) return { singles: [], groups: [] };
  // One level alone, as large as the world is at this very zoom, so that the radius holds between whole zooms too.
  const worldWidth = Math.round((width * 360) / region.longitudeDelta);
  const index = new Supercluster<{ place: number }>({ minZoom: 0, maxZoom: 0, extent: worldWidth, radius, minPoints });
  // Places are moved together from the sides, which makes the circle around each an ellipse.
  index.load(
    markers.map(({ coordinate }, place) => ({
      type: 'Feature',
      properties: { place },
      geometry: { type: 'Point', coordinates: [coordinate.longitude / stretch, coordinate.latitude] },
    })),
  );

  const places: number[] = [];
  const groups: Group[] = [];
  for (const { geometry, properties } of index.getClusters(getBox(region, stretch), 0)) {
    const [squeezed = 0, latitude = 0] = geometry.coordinates;
    if ('cluster_id' in properties) {
      const leaves = index.getLeaves(properties.cluster_id, Infinity);
      const members = leaves.map((leaf) => markers[leaf.properties.place]).filter((marker) => marker !== undefined);
      groups.push({ id: properties.cluster_id, coordinate: { latitude, longitude: squeezed * stretch }, members });
    } else places.push(properties.place);
  }
  const singles = places.toSorted((one, other) => one - other).map((place) => markers[place]);
  return { singles: singles.filter((marker) => marker !== undefined), groups };
}
