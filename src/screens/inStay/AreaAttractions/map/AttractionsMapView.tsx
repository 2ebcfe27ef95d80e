import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getWebServiceAddress } from '@/booking/images/carouselImages';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { CLUSTER_LAYOUT_ANIMATION } from '@/platform/maps/clusterLayoutAnimation';
import { mapUtils } from '@/platform/maps/mapUtils';
import { MapView } from '@/platform/maps/MapView';
import type { Coordinate, Region } from '@/platform/maps/types';

import type { PlaceMapItem } from '../../shared/places/placeItems';
import { AttractionCluster, CLUSTER_SIZE } from './AttractionCluster';
import { AttractionMapPin } from './AttractionMapPin';
import { HotelMapPin } from './HotelMapPin';
import { MapStatus } from './MapStatus';
import { EDGE_PADDING, useFirstFit } from './useFirstFit';

interface AttractionsMapViewProps {
  hotel: Coordinate;
  hotelName: string;
  brandCode: string;
  hotelCode: string;
  places: readonly PlaceMapItem[];
  isLoading: boolean;
  error: Error | null;
  retry: () => void;
  /** After each move that isn't the map's own first one. */
  onRegionChange: (region: Region) => void;
  /** Numbers count from 1. */
  onAttractionPress: (place: PlaceMapItem, number: number) => void;
  /** Also when the map is dragged. */
  onMapPress: () => void;
  testID: string;
}

const FIRST_KILOMETERS = 10;

const getFirstRegion = (hotel: Coordinate): Region => ({
  ...hotel,
  ...mapUtils.getMapDeltas({ latitude: hotel.latitude, distance: FIRST_KILOMETERS, distanceUnit: 'kilometer' }),
});

/** The hotel and what there is to see around it. */
export function AttractionsMapView({
  hotel,
  places,
  onAttractionPress,
  onMapPress,
  testID,
  ...props
}: AttractionsMapViewProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const [isReady, setIsReady] = useState(false);
  const { map, isFitting } = useFirstFit(isReady, hotel, places);

  // Fifty new pins at once would make a map jerk that has begun to move again.
  const shown = useDeferredValue(places);

  const { hotelName, brandCode, hotelCode } = props;
  const { fullPropertyData } = useGetPropertyServlet({ brandCode, hotelCode });
  const logoUrl = resolveAssetUrl(fullPropertyData?.brand?.whiteLogo, getWebServiceAddress());
  const markers = shown.map((place, index) => {
    const pin = { index: index + 1, onPress: onAttractionPress, place, testID: `${testID}-pin-${place.id}` };
    return { coordinate: place, marker: <AttractionMapPin key={place.id} {...pin} /> };
  });

  return (
    <View style={styles.frame}>
      <MapView
        accessibilityLabel={t('stays.inStays.areaAttractions.screenTitle')}
        clustering={{
          markers,
          renderCluster: ({ id, ...cluster }) => <AttractionCluster key={id} {...cluster} />,
          edgePadding: EDGE_PADDING,
          gap: CLUSTER_SIZE,
          layoutAnimation: CLUSTER_LAYOUT_ANIMATION,
        }}
        coveredBottom={bottom}
        initialRegion={getFirstRegion(hotel)}
        onMapReady={() => setIsReady(true)}
        onPanDrag={onMapPress}
        onPress={onMapPress}
        onRegionChangeComplete={(region) => {
          // Before that a map only tells where it was opened.
          if (isReady && !isFitting()) props.onRegionChange(region);
        }}
        ref={map}
        testID={testID}
      >
        {/* Never in a cluster: it is where the guest finds the way back to. */}
        <HotelMapPin
          coordinate={hotel}
          hotelName={hotelName}
          logoUrl={logoUrl}
          onPress={onMapPress}
          testID={`${testID}-hotel-pin`}
        />
      </MapView>
      <MapStatus hasFailed={props.error !== null} isLoading={props.isLoading} onRetry={props.retry} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
