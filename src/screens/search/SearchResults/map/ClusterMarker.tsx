/*
 * Draws the bubble that shows how many hotels lie together on the map. The position passes through
 * useFlightCoordinate, whose coordinate and animated props both go to the marker, while the press
 * is left to the parent.
 */
import { View } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { AnimatedMarker } from '@/platform/maps/AnimatedMarker';
import { FakeShadowCircle } from '@/platform/maps/markerShadows';
import type { Coordinate } from '@/platform/maps/types';
import { isTest } from '@/services/environments/launchFlags';

import MAP_PIN_PLACEHOLDER_IMAGE from '../../../../../assets/images/mapPinPlaceholder.png';
import { markerStyles, SHADOW_SIZE } from './markerStyles';
import { useFlightCoordinate, type GetFlightOrigin } from './useFlightCoordinate';

interface ClusterMarkerProps {
  count: number;
  coordinate: Coordinate;
  identifier: string;
  /**
   * The map hands the same function to pins and bubbles, so both look up their origin in one
   * place.
   */
  getFlightOrigin: GetFlightOrigin;
  onPress: () => void;
}

/** Stands for hotels whose pins would cover one another. */
export function ClusterMarker({ count, coordinate, identifier, getFlightOrigin, onPress }: ClusterMarkerProps) {
  // The count appears three times below: in the spoken label, as the marker's look and as the
  // bubble's text. All come from the same prop and so agree. The identifier becomes a visible
  // title only in tests, and view changes are tracked only there.
  const { t } = useLocale();
  const flight = useFlightCoordinate(coordinate, getFlightOrigin);
  return (
    <AnimatedMarker
      accessibilityLabel={t('book.search.clusterLabel', { count })}
      animatedProps={flight.animatedProps}
      coordinate={flight.coordinate}
      identifier={identifier}
      image={MAP_PIN_PLACEHOLDER_IMAGE}
      look={String(count)}
      onPress={onPress}
      title={isTest ? identifier : undefined}
      tracksViewChanges={isTest}
    >
      <View style={markerStyles.wrapper}>
        <FakeShadowCircle size={SHADOW_SIZE} />
        <View style={markerStyles.bubble} testID={TEST_IDS.map_cluster_marker}>
          <ZANDText style={markerStyles.text} testID={TEST_IDS.map_cluster_marker_count}>
            {count}
          </ZANDText>
        </View>
      </View>
    </AnimatedMarker>
  );
}
