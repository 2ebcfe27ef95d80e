/*
 * Draws one hotel as a pill on the map, with the main text of its PinLabel and, where there is
 * one, a smaller text behind it. The marker takes its place from useFlightCoordinate, so a pin
 * that mounts just after a bubble was opened starts there and moves to its own spot. Selection
 * recolours the pill and lifts it over its neighbours through zIndex.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { SearchResultProperty } from '@/booking/search/types';
import { TEST_IDS } from '@/components/testIds';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { AnimatedMarker } from '@/platform/maps/AnimatedMarker';
import { ShadedPill } from '@/platform/maps/markerShadows';
import type { Coordinate } from '@/platform/maps/types';
import { isTest } from '@/services/environments/launchFlags';

import MAP_PIN_PLACEHOLDER_IMAGE from '../../../../../assets/images/mapPinPlaceholder.png';
import { markerStyles } from './markerStyles';
import type { PinLabel } from './pinLabel';
import { useFlightCoordinate, type GetFlightOrigin } from './useFlightCoordinate';

/**
 * memo compares these props by identity, so getFlightOrigin and onPress must stay the same
 * functions between renders, or each pin is drawn again with its parent.
 */
interface PinMarkerProps extends PinLabel {
  hotel: SearchResultProperty;
  coordinate: Coordinate;
  isSelected: boolean;
  getFlightOrigin: GetFlightOrigin;
  /**
   * Gets the hotel's own coordinate, not the point where its flight began.
   */
  onPress: (hotel: SearchResultProperty, coordinate: Coordinate) => void;
}

function Pin({ hotel, coordinate, text, smallText, spoken, isSelected, getFlightOrigin, onPress }: PinMarkerProps) {
  // Start and destination are fixed at the first render.
  const flight = useFlightCoordinate(coordinate, getFlightOrigin);
  const testID = `property-marker-${hotel.hotelCode}`;
  // Undefined unless isTest is set and the hotel has a name; then it reads like
  // "property-marker-00001 Inn 00001 Price $99.00" and replaces testID as the identifier.
  const testTitle = isTest && hotel.hotelName ? `${testID} ${hotel.hotelName} ${spoken}` : undefined;
  return (
    <AnimatedMarker
      accessibilityLabel={[hotel.hotelName, spoken].filter(Boolean).join(', ')}
      animatedProps={flight.animatedProps}
      coordinate={flight.coordinate}
      identifier={testTitle ?? testID}
      image={MAP_PIN_PLACEHOLDER_IMAGE}
      look={[text, smallText, isSelected].join(' ')}
      onPress={() => onPress(hotel, coordinate)}
      title={testTitle}
      tracksViewChanges={isTest}
      zIndex={isSelected ? 1 : 0}
    >
      <View style={markerStyles.wrapper}>
        <ShadedPill>
          <View style={[markerStyles.pill, isSelected && markerStyles.selectedPill]} testID={testID}>
            <ZANDText
              style={[markerStyles.text, isSelected && markerStyles.selectedText]}
              testID={TEST_IDS.map_pin_marker_price}
            >
              {text}
            </ZANDText>
            {smallText && (
              <ZANDText style={[markerStyles.smallText, isSelected && markerStyles.selectedText]}>{smallText}</ZANDText>
            )}
          </View>
        </ShadedPill>
      </View>
    </AnimatedMarker>
  );
}

/** A hotel's price on the map. Two hundred of them stand there: each is drawn anew only when it changes itself. */
export const PinMarker = memo(Pin);
