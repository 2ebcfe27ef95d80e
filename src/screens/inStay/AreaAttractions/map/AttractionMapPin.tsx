import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ShadedPill } from '@/platform/maps/markerShadows';
import { Marker } from '@/platform/maps/Marker';

import type { PlaceMapItem } from '../../shared/places/placeItems';

interface AttractionMapPinProps {
  place: PlaceMapItem;
  index: number;
  onPress: (place: PlaceMapItem, index: number) => void;
  testID: string;
}

function Pin({ place, index, onPress, testID }: AttractionMapPinProps) {
  return (
    <Marker
      accessibilityLabel={`${index}. ${place.title}`}
      coordinate={place}
      identifier={testID}
      look={String(index)}
      onPress={() => onPress(place, index)}
    >
      <View style={styles.touchable}>
        <ShadedPill>
          <View style={styles.pill} testID={testID}>
            <ZANDText allowFontScaling={false} style={styles.number}>
              {index}
            </ZANDText>
          </View>
        </ShadedPill>
      </View>
    </Marker>
  );
}

/** A place's number on the map. */
export const AttractionMapPin = memo(Pin);

const { color, cornerRadius, map, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  /** Leaves room for the finger and the shadow. */
  touchable: { alignItems: 'center', justifyContent: 'center', minHeight: 44, minWidth: 44 },
  pill: {
    ...shadows.mapPin,
    alignItems: 'center',
    backgroundColor: color.container.default.lightest,
    borderColor: map.border.primary,
    borderRadius: cornerRadius.full,
    borderWidth: 1,
    minWidth: 28,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
  },
  number: {
    ...typography.text.label,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
});
