/*
 * Builds a still map centred on the region with a pin at the same point, and wraps it in a button
 * only if a press handler is given. The map is hidden from screen readers, so the button's label
 * is what speaks for the picture.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { MapView } from '@/platform/maps/MapView';
import { Marker } from '@/platform/maps/Marker';
import type { Region } from '@/platform/maps/types';

/**
 * Shared with the placeholder that holds the map's room; both must keep the same height.
 */
export const PROPERTY_MAP_PREVIEW_HEIGHT = 100;

interface PropertyMapPreviewProps {
  region: Region;
  onPress?: () => void;
}

/** Where a hotel is, as a still picture. A press may lead on to a map that moves. */
export function PropertyMapPreview({ region, onPress }: PropertyMapPreviewProps) {
  const { t } = useLocale();
  // The key is made of the coordinates, so a new position mounts a new map instead of handing a
  // changed initialRegion to the old one. A change of the deltas alone doesn't.
  const map = (
    <View style={styles.frame}>
      <MapView
        initialRegion={region}
        isHiddenFromReaders
        isStill
        key={`${region.latitude} ${region.longitude}`}
        testID={PropertyOverviewIds.propertyMapPreview}
      >
        <Marker anchor={TIP_OF_PIN} coordinate={region} look="pin">
          <ZANDIcons height={40} icon="pin" width={40} />
        </Marker>
      </MapView>
    </View>
  );
  // Without a handler there is no Pressable, so readers aren't offered a button that does nothing.
  if (!onPress) return map;
  return (
    <Pressable
      accessibilityLabel={t('book.propertyMapDetail.title')}
      accessibilityRole="button"
      onPress={onPress}
      testID={PropertyOverviewIds.propertyMapPreviewTouchable}
    >
      {map}
    </Pressable>
  );
}

/**
 * In fractions of the icon's size: half its width and its full height, which is the middle of the
 * lower edge.
 */
const TIP_OF_PIN = { x: 0.5, y: 1 };

const styles = StyleSheet.create({
  frame: { borderRadius: theme.cornerRadius.md, height: PROPERTY_MAP_PREVIEW_HEIGHT, overflow: 'hidden' },
});
