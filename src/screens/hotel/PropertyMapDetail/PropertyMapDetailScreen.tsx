/*
 * Shows one hotel as a pin on a full-screen map, with a button for directions laid over the lower
 * edge. Position and name come in with the route, so nothing is fetched here. The bottom padding
 * is worked out once and used both for the button area and for telling the map how much of it is
 * covered.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createPropertyDetailsButtonClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenPlace } from '@/booking/property/useOpenPlace';
import { formColumn } from '@/components/FormScreen/formColumn';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { PRIMARY_BUTTON_HEIGHT, ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { MapView } from '@/platform/maps/MapView';
import { Marker } from '@/platform/maps/Marker';

/**
 * Degrees from edge to edge: 0.01 of latitude is about 1.1 km, while 0.01 of longitude shrinks
 * away from the equator, to about half that at 60 degrees.
 */
const SPAN = { latitudeDelta: 0.01, longitudeDelta: 0.01 };
/**
 * Fractions of the marker's size: on the 40 by 40 icon this is the point (20, 40), the middle of
 * the lower edge, which then sits on the coordinate.
 */
const TIP_OF_PIN = { x: 0.5, y: 1 };

/** A hotel and what lies around it. */
export function PropertyMapDetailScreen() {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const padding = bottom + theme.spacing.sm;
  const { dispatchEvent } = useAnalytics();
  const { openMapWithFallback } = useOpenPlace();
  const { latitude, longitude, hotelName } =
    useRoute<RouteProp<RouteParams, typeof Screens.PropertyMapDetail>>().params;

  // Reports the press before the map is opened, so the event does not depend on how the opening
  // ends.
  const showDirections = () => {
    dispatchEvent(
      createPropertyDetailsButtonClickDataEvent({
        headerText: t('book.propertyMapDetail.title'),
        buttonText: t('book.propertyMapDetail.getDirections'),
        buttonUrl: 'app://property_overview/property_map_detail',
      }),
    );
    return openMapWithFallback({ lat: latitude, lng: longitude, label: hotelName });
  };

  // The covered height adds up the button, the area's top padding and its bottom padding; a change
  // to the button area's padding has to be made in this sum too.
  return (
    <View style={styles.screen}>
      <MapView
        accessibilityLabel={t('book.propertyMapDetail.title')}
        coveredBottom={PRIMARY_BUTTON_HEIGHT + theme.spacing.md + padding}
        initialRegion={{ latitude, longitude, ...SPAN }}
        testID={PropertyOverviewIds.propertyMapDetailMap}
      >
        <Marker accessibilityLabel={hotelName} anchor={TIP_OF_PIN} coordinate={{ latitude, longitude }} look="pin">
          <ZANDIcons height={40} icon="pin" width={40} />
        </Marker>
      </MapView>
      <View
        style={[styles.buttonArea, { paddingBottom: padding }]}
        testID={PropertyOverviewIds.propertyMapDetailButtonContainer}
      >
        <ZANDButton
          label={t('book.propertyMapDetail.getDirections')}
          onPress={showDirections}
          style={styles.button}
          testID={PropertyOverviewIds.propertyMapDetailGetDirectionsButton}
        />
      </View>
    </View>
  );
}

/**
 * The area lets touches beside the button through to the map. The button's greatest width is the
 * form column less the area's padding on both sides: with a column of 600 and a padding of 16 it
 * would be 568.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  buttonArea: {
    bottom: 0,
    left: 0,
    paddingHorizontal: theme.spacing.md,
    paddingTop: theme.spacing.md,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
  },
  button: { ...formColumn, maxWidth: formColumn.maxWidth - 2 * theme.spacing.md },
});
