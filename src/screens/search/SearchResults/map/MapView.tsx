import { type Ref, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SearchResultProperty } from '@/booking/search/types';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { CLUSTER_LAYOUT_ANIMATION } from '@/platform/maps/clusterLayoutAnimation';
import { MapView as PlatformMap } from '@/platform/maps/MapView';
import type { Coordinate, MapCluster, Region } from '@/platform/maps/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

import { ClusterMarker } from './ClusterMarker';
import { getClusterRadius, spreadHotels } from './mapLayout';
import { MapViewLoader } from './MapViewLoader';
import { getPinLabel } from './pinLabel';
import { PinMarker } from './PinMarker';
import { useFlightOrigin } from './useFlightCoordinate';
import { type ResultsMapHandle, useMapCamera } from './useMapCamera';

export interface MapViewProps {
  ref?: Ref<ResultsMapHandle>;
  /** The hotels to pin, in the order in which they are listed. */
  data: readonly SearchResultProperty[];
  /** What the screen wants shown; the map follows when one of its numbers changes. */
  region: Region;
  testID: string;
  /** The hotel whose card is open. */
  selectedProperty: SearchResultProperty | null;
  onPinPress: (property: SearchResultProperty) => void;
  /** The prices of some hotels are still on their way. */
  isRateLoading?: boolean;
}

const EDGE = theme.spacing['7xl'];
const EDGE_PADDING = { top: EDGE, right: EDGE, bottom: EDGE, left: EDGE };

/** Prices are about this much wider than high: without it they would cover one another. */
const PIN_STRETCH = 1.8;

/** A bubble's width, and a little air. */
const BUBBLE_GAP = 48;

const getId = (property: SearchResultProperty | null) => property?.hotelId || property?.hotelCode;

/** The results on a map: a price pin for each hotel, and bubbles with a count where pins crowd. */
export function MapView(props: MapViewProps) {
  const { ref, data, region, testID, selectedProperty, onPinPress, isRateLoading = false } = props;
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const isWithPoints = useAppSelector(selectBookWithPoints);
  const [isReady, setIsReady] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const isShown = isReady && isLoaded;
  const { map, latitudeDelta, settle, showPin } = useMapCamera(region, isShown, ref);
  const { getFlightOrigin, startFrom } = useFlightOrigin();

  const press = (hotel: SearchResultProperty, coordinate: Coordinate) => {
    onPinPress(hotel);
    showPin(coordinate);
  };
  // Kept apart from the pins: a selection then redraws two of them, not all.
  const coordinates = useMemo(() => spreadHotels(data), [data]);
  const pins = [...coordinates].flatMap(([index, coordinate]) => {
    const hotel = data[index]!;
    const label = getPinLabel(hotel, { isWithPoints, isRateLoading, language, t });
    if (!label) return [];
    const isSelected = selectedProperty !== null && getId(hotel) === getId(selectedProperty);
    const pin = { ...label, coordinate, getFlightOrigin, hotel, isSelected, onPress: press };
    return { coordinate, marker: <PinMarker key={getId(hotel)} {...pin} /> };
  });

  const renderCluster = ({ id, coordinate, count, open }: MapCluster) => {
    const name = `cluster-${id}`;
    const openFrom = () => {
      startFrom(coordinate);
      open();
    };
    const bubble = { coordinate, count, getFlightOrigin, identifier: name, onPress: openFrom };
    return <ClusterMarker key={name} {...bubble} />;
  };

  return (
    <View style={styles.frame}>
      <PlatformMap
        accessibilityLabel={t('book.searchResults.toggleMapView')}
        clustering={{
          markers: isShown ? pins : [],
          renderCluster,
          radius: getClusterRadius(latitudeDelta),
          stretch: PIN_STRETCH,
          gap: BUBBLE_GAP,
          edgePadding: EDGE_PADDING,
          layoutAnimation: CLUSTER_LAYOUT_ANIMATION,
        }}
        initialRegion={region}
        isHiddenFromReaders={selectedProperty !== null}
        onMapLoaded={() => setIsLoaded(true)}
        onMapReady={() => setIsReady(true)}
        onRegionChangeComplete={settle}
        ref={map}
        testID={testID}
      />
      {!isShown && (
        <View style={styles.cover}>
          <MapViewLoader />
        </View>
      )}
    </View>
  );
}

MapView.Loader = MapViewLoader;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill },
});
