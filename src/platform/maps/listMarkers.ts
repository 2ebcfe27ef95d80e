import type { ReactElement } from 'react';

import { groupMarkers } from './groupMarkers';
import type { Clustering, Coordinate, EdgePadding, Region } from './types';

const NO_PADDING: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };

/** The elements of a clustered map for what it shows now. */
export function listMarkers(
  clustering: Clustering | undefined,
  { region, width }: { region: Region; width: number },
  fitTo: (coordinates: Coordinate[], edgePadding: EdgePadding) => void,
): ReactElement[] {
  if (!clustering) return [];
  const { renderCluster, edgePadding = NO_PADDING } = clustering;
  const { singles, groups } = groupMarkers(clustering, region, width);
  const open = (members: readonly { coordinate: Coordinate }[]) =>
    fitTo(
      members.map(({ coordinate }) => coordinate),
      edgePadding,
    );
  return [
    ...singles.map(({ marker }) => marker),
    ...groups.map(({ coordinate, members }) => {
      const id = `${coordinate.latitude.toFixed(6)},${coordinate.longitude.toFixed(6)}`;
      return renderCluster({ id, coordinate, count: members.length, open: () => open(members) });
    }),
  ];
}
