import type { ReactElement, ReactNode, Ref } from 'react';
import type { ImageURISource, LayoutAnimationConfig, StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What a map shows: its centre and how many degrees it spans. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  animateToRegion(region: Region, durationMs?: number): void;
  fitToCoordinates(
    coordinates: readonly Coordinate[],
    options?: { edgePadding?: EdgePadding; animated?: boolean },
  ): void;
}

/** A marker that joins its neighbours in a cluster where they crowd. The element needs a key. */
export interface ClusteredMarker {
  coordinate: Coordinate;
  marker: ReactElement;
}

export interface MapCluster {
  /** Tells where it stands: a cluster that stands elsewhere is another one, for markers never move. */
  id: string;
  coordinate: Coordinate;
  /** How many markers it stands for. */
  count: number;
  /** Moves the map to where these markers stand. */
  open: () => void;
}

export interface Clustering {
  markers: readonly ClusteredMarker[];
  renderCluster: (cluster: MapCluster) => ReactElement;
  /** Markers closer than this to one another, in screen points, make a cluster. */
  radius?: number;
  /** How much further the radius reaches to the sides, for markers that are wider than high. */
  stretch?: number;
  /** The least number of markers in a cluster. */
  minPoints?: number;
  /** How close to another marker a cluster may stand, in screen points. Closer ones join it. */
  gap?: number;
  /** What stays free around the markers of an opened cluster. */
  edgePadding?: EdgePadding;
  /** How markers and clusters come and go when the map has moved. */
  layoutAnimation?: LayoutAnimationConfig;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** Markers that always show. */
  children?: ReactNode;
  clustering?: Clustering;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What a screen reader calls the map. */
  accessibilityLabel?: string;
  /** Nothing of the map can be reached by screen readers and the keyboard, such as while a sheet covers it. */
  isHiddenFromReaders?: boolean;
  /** How much of the lower edge lies under something else, in points: the map's own marks stay above it. */
  coveredBottom?: number;
  /** A map that can't be moved is a picture: touches go to what lies beneath it. */
  isStill?: boolean;
  onMapReady?: () => void;
  onMapLoaded?: () => void;
  /** After each move, whether a finger or the app made it. */
  onRegionChangeComplete?: (region: Region) => void;
  onPress?: () => void;
  onPanDrag?: () => void;
}

export interface MarkerProps {
  ref?: Ref<unknown>;
  coordinate: Coordinate;
  /** Which point of the content stands at the coordinate; the centre if not given. */
  anchor?: { x: number; y: number };
  children?: ReactNode;
  identifier?: string;
  title?: string;
  accessibilityLabel?: string;
  /** Phones draw a marker as a picture. It is taken anew whenever this text changes, so name all that can be seen. */
  look?: string;
  /** Takes the picture again and again, for content that never rests. */
  tracksViewChanges?: boolean;
  /** What phones show until that picture is taken. */
  image?: number | ImageURISource;
  /** Higher ones cover lower ones. */
  zIndex?: number;
  /** The map's own `onPress` doesn't hear of it. */
  onPress?: () => void;
}
