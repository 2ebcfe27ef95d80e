/*
 * Shows the found hotels in one of two views and opens a card sheet for the one picked on the map.
 * A pin press goes through useMapSelection, whose selectedProperty marks the pin, fills the sheet
 * and hides the view switch; dismissing the sheet clears it. A press on a list item or on the card
 * opens the hotel. Prices, favourites and the choice of view come from the screen's hook, so both
 * views share them.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';

import { PropertyCardSheet } from './cardSheet/PropertyCardSheet';
import { useMapSelection } from './cardSheet/useMapSelection';
import { getResultsRegion } from './getResultsRegion';
import { ListHeader } from './list/ListHeader';
import { ListView } from './list/ListView';
import { MapView } from './map/MapView';
import { ResultsNotice } from './trouble/ResultsNotice';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { useReportCarousel } from '@/components/PropertyCard/useReportCarousel';
import { useOpenHotel } from './useOpenHotel';
import type { useSearchResultsScreen } from './useSearchResultsScreen';
import { ViewSwitch } from './ViewSwitch';

interface ResultsProps {
  /**
   * Tied to the hook's return type, so a change there shows up here at compile time.
   */
  results: ReturnType<typeof useSearchResultsScreen>;
  /**
   * Everything a notice needs but its kind, which comes from results.notice.
   */
  remedies: Omit<ComponentProps<typeof ResultsNotice>, 'kind'>;
}

/** The hotels as a list or on a map, which the guest can change between. */
export function Results({ results, remedies }: ResultsProps) {
  // list and map are refs for the two views, of which only one is mounted at a time.
  const { mergedProperties, list, map, listView, prices, favorites } = results;
  const { bottom } = useSafeAreaInsets();
  const gutter = useGutter();
  const openHotel = useOpenHotel();
  const reportCarousel = useReportCarousel('Zandoro Property Gallery');
  // Selection looks among mergedProperties, the same hotels that the list and the pins show.
  const { sheet, selectedProperty, selectPin, clearSelection } = useMapSelection(mergedProperties);
  const { favoriteProperties, handleWishlistPress, isFavoriteHotelPending } = favorites;
  // The sheet is rendered even with no hotel selected, so the favourite lookups below need a
  // string at all times.
  const selectedCode = selectedProperty?.hotelCode ?? '';
  // Made once and placed by view: inside the list's header, or floating over the map.
  const notice = results.notice && <ResultsNotice {...remedies} kind={results.notice} />;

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
 * With box-none the strip over the map lets touches through to it, while the notice inside can
 * still be pressed.
 */
const styles = StyleSheet.create({
  results: { flex: 1 },
  mapNotice: { pointerEvents: 'box-none', position: 'absolute', top: theme.spacing.sm },
  viewSwitch: { alignSelf: 'center', position: 'absolute' },
});
