import { useImperativeHandle, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import PhoneMap, { PROVIDER_GOOGLE } from 'react-native-maps';

import { hasMapKey } from './hasMapKey';
import { listMarkers } from './listMarkers';
import type { MapProps, Region } from './types';

/** The map platform's own map. In a build without its key iPhones show the system's, Android a blank one with the markers. */
export function MapView(props: MapProps) {
  const { ref, initialRegion, children, clustering, style, testID, accessibilityLabel } = props;
  const { isHiddenFromReaders = false, isStill = false, coveredBottom = 0 } = props;
  const { onMapReady, onMapLoaded, onRegionChangeComplete, onPress, onPanDrag } = props;
  const [map, setMap] = useState<PhoneMap | null>(null);
  const [region, setRegion] = useState(initialRegion);
  const [width, setWidth] = useState(0);

  useImperativeHandle(ref, () => ({
    animateToRegion: (next, durationMs) => map?.animateToRegion(next, durationMs),
    fitToCoordinates: (coordinates, options) => map?.fitToCoordinates([...coordinates], options),
  }));

  const reportReady = () => {
    onMapReady?.();
    // No other map tells when its picture is complete.
    if (!hasMapKey) onMapLoaded?.();
  };

  const settle = (next: Region) => {
    if (clustering?.layoutAnimation) LayoutAnimation.configureNext(clustering.layoutAnimation);
    setRegion(next);
    onRegionChangeComplete?.(next);
  };

  return (
    <View
      accessibilityElementsHidden={isHiddenFromReaders}
      collapsable={false} // or the map would leave the window for a moment whenever it is hidden or comes back
      importantForAccessibility={isHiddenFromReaders ? 'no-hide-descendants' : 'auto'}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      pointerEvents={isStill ? 'none' : 'auto'}
      style={[styles.frame, style]}
    >
      <PhoneMap
        accessibilityLabel={accessibilityLabel}
        initialRegion={initialRegion}
        liteMode={isStill}
        mapPadding={{ top: 0, right: 0, bottom: coveredBottom, left: 0 }}
        moveOnMarkerPress={false}
        onMapLoaded={onMapLoaded}
        onMapReady={reportReady}
        onPanDrag={onPanDrag}
        onPress={onPress}
        onRegionChangeComplete={settle}
        provider={hasMapKey ? PROVIDER_GOOGLE : undefined}
        ref={setMap}
        style={styles.map}
        testID={testID}
        toolbarEnabled={false}
        zoomControlEnabled={false}
      >
        {children}
        {listMarkers(clustering, { region, width }, (coordinates, edgePadding) =>
          map?.fitToCoordinates(coordinates, { edgePadding, animated: true }),
        )}
      </PhoneMap>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, map: { flex: 1 } });
