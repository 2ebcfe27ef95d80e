import { Component, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Region } from '@/platform/maps/types';

interface FakeMapProps {
  children?: ReactNode;
  initialRegion: Region;
  testID?: string;
  provider?: string;
  onMapReady?: () => void;
  onMapLoaded?: () => void;
  onRegionChangeComplete?: (region: Region) => void;
}

/** Stands in for the device's map: loads at once, and is wherever it is moved to. The system's own never says so. */
export default class FakeMap extends Component<FakeMapProps> {
  /** Where the map that was opened last stands. */
  static region: Region | undefined;

  override componentDidMount() {
    FakeMap.region = this.props.initialRegion;
    this.props.onMapReady?.();
    if (this.props.provider) this.props.onMapLoaded?.();
  }

  animateToRegion(region: Region) {
    FakeMap.region = region;
    this.props.onRegionChangeComplete?.(region);
  }

  fitToCoordinates(coordinates: { latitude: number; longitude: number }[]) {
    const list = (axis: 'latitude' | 'longitude') => coordinates.map((coordinate) => coordinate[axis]);
    const [south, north] = [Math.min(...list('latitude')), Math.max(...list('latitude'))];
    const [west, east] = [Math.min(...list('longitude')), Math.max(...list('longitude'))];
    this.animateToRegion({
      latitude: (south + north) / 2,
      longitude: (west + east) / 2,
      latitudeDelta: north - south || 0.01,
      longitudeDelta: east - west || 0.01,
    });
  }

  override render() {
    return <View testID={this.props.testID}>{this.props.children}</View>;
  }
}

interface FakeMarkerProps {
  accessibilityLabel?: string;
  children?: ReactNode;
  onPress?: (event: { stopPropagation: () => void }) => void;
}

export class Marker extends Component<FakeMarkerProps> {
  /** Running animations move a marker by it. */
  setNativeProps() {}

  /** Takes its picture anew. */
  redraw() {}

  override render() {
    const { accessibilityLabel, children, onPress } = this.props;
    return (
      <View
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        accessible
        onAccessibilityTap={() => onPress?.({ stopPropagation: () => undefined })}
      >
        {children}
      </View>
    );
  }
}

export const PROVIDER_GOOGLE = 'google';
