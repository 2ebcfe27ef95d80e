import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { theme } from '@/components/theme/theme';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import { AreaAttractionsIds } from './AreaAttractionsIds';
import { AttractionsHeader } from './AttractionsHeader';
import { AttractionsPropertyCard } from './AttractionsPropertyCard';
import { AttractionsListView } from './list/AttractionsListView';
import { AttractionsMapView } from './map/AttractionsMapView';
import { MapListToggleButton, TOGGLE_BUTTON_BOTTOM_OFFSET } from './MapListToggleButton';
import { useAreaAttractionsScreen } from './useAreaAttractionsScreen';

/** What there is to see around the hotel of a stay, on a map or in a list. */
export function AreaAttractionsScreen() {
  const { bottom } = useSafeAreaInsets();
  const { hotel, mode, onMap, inList, selected, openPlace, ...screen } = useAreaAttractionsScreen();
  const region = useLiveRegion(selected?.place.title);
  return (
    <View style={styles.screen} testID={AreaAttractionsIds.screen}>
      <FocusAwareStatusBar style="dark" />
      <AttractionsHeader />
      {mode === 'map' ? (
        <AttractionsMapView
          {...onMap}
          brandCode={screen.brandCode}
          hotel={hotel}
          hotelCode={screen.hotelCode}
          hotelName={screen.hotelName}
          onAttractionPress={screen.selectPlace}
          onMapPress={screen.clearSelection}
          testID={AreaAttractionsIds.map}
        />
      ) : (
        <AttractionsListView {...inList} onAttractionPress={openPlace} testID={AreaAttractionsIds.list} />
      )}
      {mode && <MapListToggleButton mode={mode} onToggle={screen.toggleMode} />}
      {selected && (
        <View
          {...region}
          style={[styles.preview, { bottom: bottom + TOGGLE_BUTTON_BOTTOM_OFFSET }]}
          testID={AreaAttractionsIds.previewContainer}
        >
          <AttractionsPropertyCard
            index={selected.number}
            onPress={() => openPlace(selected.place, selected.number)}
            place={selected.place}
            size="medium"
            testID={AreaAttractionsIds.preview}
          />
        </View>
      )}
    </View>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  preview: { left: spacing.md, position: 'absolute', right: spacing.md, zIndex: 10 },
});
