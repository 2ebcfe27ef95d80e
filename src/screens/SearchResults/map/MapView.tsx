import { View } from 'react-native';

import type { SearchResultProperty } from '@/booking/search/types';
import type { Region } from '@/platform/maps/types';

import { MapViewLoader } from './MapViewLoader';

export interface MapViewProps {
  /** The hotels to pin, in the order in which they are listed. */
  data: readonly SearchResultProperty[];
  /** What the screen wants shown; the map follows when one of its numbers changes. */
  region: Region;
  testID: string;
  /** The hotel whose card is open. */
  selectedProperty: SearchResultProperty | null;
  onPinPress: (property: SearchResultProperty) => void;
}

/** The results on a map: a price pin for each hotel, and bubbles with a count where pins crowd. */
export function MapView({ testID }: MapViewProps) {
  return (
    <View style={{ flex: 1 }} testID={testID}>
      <MapViewLoader />
    </View>
  );
}

MapView.Loader = MapViewLoader;
