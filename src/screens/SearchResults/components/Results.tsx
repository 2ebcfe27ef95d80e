import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TEST_IDS } from '@/services/mocks/testIds';

import { useReportCarousel } from '../events/useReportCarousel';
import { ViewSwitch } from '../header/ViewSwitch';
import { MapView } from '../map/MapView';
import { getResultsRegion } from '../getResultsRegion';
import { useMapSelection } from '../useMapSelection';
import { useOpenHotel } from '../useOpenHotel';
import type { useSearchResultsScreen } from '../useSearchResultsScreen';
import { ListHeader } from './ListHeader';
import { ListView } from './ListView';
import { PricesNotice } from './PricesNotice';
import { PropertyCardSheet } from './PropertyCardSheet';

interface ResultsProps {
  results: ReturnType<typeof useSearchResultsScreen>;
  onRetryPrices: () => void;
}

export function Results({ results, onRetryPrices }: ResultsProps) {
  const { mergedProperties, list, listView, prices, favorites } = results;
  const { bottom } = useSafeAreaInsets();
  const openHotel = useOpenHotel();
  const reportCarousel = useReportCarousel();
  const { sheet, selectedProperty, selectPin, clearSelection } = useMapSelection();
  const { favoriteProperties, handleWishlistPress, isFavoriteHotelPending } = favorites;
  const selectedCode = selectedProperty?.hotelCode ?? '';

  return (
    <View style={styles.results}>
      {listView ? (
        <ListView
          data={mergedProperties}
          favoritePropertiesMap={favoriteProperties}
          header={
            <ListHeader count={mergedProperties.length}>
              <PricesNotice
                havePricesFailed={prices.hasFailed}
                isFullyBooked={results.isFullyBooked}
                onRetry={onRetryPrices}
              />
            </ListHeader>
          }
          isFavoriteHotelPending={isFavoriteHotelPending}
          isRateLoading={prices.isLoading}
          onCarouselIndexChange={reportCarousel}
          onSelectItem={openHotel}
          onVisibleChange={results.reportVisible}
          onWishlistPress={handleWishlistPress}
          ref={list}
          testID={TEST_IDS.search_results_screen_list_view}
        />
      ) : (
        <MapView
          data={mergedProperties}
          isRateLoading={prices.isLoading}
          onPinPress={selectPin}
          region={getResultsRegion(results.allProperties)}
          selectedProperty={selectedProperty}
          testID={TEST_IDS.search_results_screen_map_view}
        />
      )}
      {!selectedProperty && (
        <View style={[styles.viewSwitch, { bottom: bottom + 10 }]}>
          <ViewSwitch isListView={listView} onPress={results.toggleListView} />
        </View>
      )}
      <PropertyCardSheet
        isFavorite={favorites.isFavorite(selectedCode)}
        isRateLoading={prices.isLoading}
        onDismiss={clearSelection}
        onPropertyPress={openHotel}
        onWishlistPress={handleWishlistPress}
        property={selectedProperty}
        ref={sheet}
        wishlistDisabled={isFavoriteHotelPending(selectedCode)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  results: { flex: 1 },
  viewSwitch: { alignSelf: 'center', position: 'absolute' },
});
