/*
 * Shows the found hotels as a list or on a map, with a switch between the two. Both views draw on
 * the same merged properties, price state and notice. On the map a pressed pin selects a hotel,
 * whose card then appears in a sheet; from the list a hotel opens directly. Favorites are handled
 * by the same functions in list and sheet, so both show the same state.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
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
import { useGutter } from './useGutter';

/**
 * Typed by the return value of the screen's hook, so a change there shows up here when types are
 * checked.
 */
interface ResultsProps {
  results: ReturnType<typeof useSearchResultsScreen>;
  onRetryPrices: () => void;
}

export function Results({ results, onRetryPrices }: ResultsProps) {
  const { mergedProperties, list, map, listView, prices, favorites } = results;
  const { bottom } = useSafeAreaInsets();
  const gutter = useGutter();
  const openHotel = useOpenHotel();
  const reportCarousel = useReportCarousel();
  const { sheet, selectedProperty, selectPin, clearSelection } = useMapSelection(mergedProperties);
  const { favoriteProperties, handleWishlistPress, isFavoriteHotelPending } = favorites;
  // The sheet is rendered without a selected hotel too, and the favorite lookups below need a
  // string even then.
  const selectedCode = selectedProperty?.hotelCode ?? '';
  // Built once for both views: it scrolls with the list inside its header, but floats over the
  // map.
  const notice = (
    <PricesNotice havePricesFailed={prices.hasFailed} isFullyBooked={results.isFullyBooked} onRetry={onRetryPrices} />
  );

  // The map's region comes from allProperties and its pins from mergedProperties, so the two need
  // not cover the same hotels. The switch disappears while a hotel is selected, leaving the lower
  // edge to the card. Otherwise it floats 10 above the inset: an inset of 34 puts it at 44.
  return (
    <View style={styles.results}>
      {listView ? (
        <ListView
          data={mergedProperties}
          favoritePropertiesMap={favoriteProperties}
          header={<ListHeader count={mergedProperties.length}>{notice}</ListHeader>}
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
        <>
          <MapView
            data={mergedProperties}
            isRateLoading={prices.isLoading}
            onPinPress={selectPin}
            ref={map}
            region={getResultsRegion(results.allProperties)}
            selectedProperty={selectedProperty}
            testID={TEST_IDS.search_results_screen_map_view}
          />
          <View style={[styles.mapNotice, { left: gutter, right: gutter }]}>{notice}</View>
        </>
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

/**
 * With box-none the notice's frame lets touches through to the map, while the notice inside can
 * still be pressed.
 */
const styles = StyleSheet.create({
  results: { flex: 1 },
  mapNotice: { pointerEvents: 'box-none', position: 'absolute', top: theme.spacing.sm },
  viewSwitch: { alignSelf: 'center', position: 'absolute' },
});
