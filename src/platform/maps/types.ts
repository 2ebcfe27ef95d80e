import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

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

export interface MapProps {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What a screen reader calls the map. */
  accessibilityLabel?: string;
  /** Nothing of the map can be reached by screen readers and the keyboard, such as while a sheet covers it. */
  isHiddenFromReaders?: boolean;
  /** A map that can't be moved is a picture: touches go to what lies around it. */
  isStill?: boolean;
  onMapReady?: () => void;
  onMapLoaded?: () => void;
  /** After each move, whether a finger or the app made it. */
  onRegionChangeComplete?: (region: Region) => void;
  onPress?: () => void;
  onPanDrag?: () => void;
}

export interface MarkerProps {
  coordinate: Coordinate;
  /** Which point of the content stands at the coordinate; the centre if not given. */
  anchor?: { x: number; y: number };
  children?: ReactNode;
  identifier?: string;
  title?: string;
  accessibilityLabel?: string;
  /** Phones draw a marker as a picture, which is taken anew only while this is set. */
  tracksViewChanges?: boolean;
  /** What phones show until that picture is taken. */
  image?: ImageSourcePropType;
  /** Higher ones cover lower ones. */
  zIndex?: number;
  /** The map's own `onPress` doesn't hear of it. */
  onPress?: () => void;
}
