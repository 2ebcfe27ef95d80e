import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import { ListCell } from '@/platform/listCell/ListCell';

import { useSearchResultsBanners } from '../banners/useSearchResultsBanners';
import { ZRCorviaBannerUnauth } from '../banners/ZRCorviaBannerUnauth';
import { ListCard, type ListCardProps } from '../list/ListCard';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { useIsSettled } from './useIsSettled';
import { buildRows, getVisibleIndices, type ResultsListRow } from './listRows';

export type ListViewHandle = FlashListRef<ResultsListRow>;

interface ListViewProps extends Omit<ListCardProps, 'item' | 'testID' | 'onPress' | 'isWaiting'> {
  ref?: Ref<ListViewHandle>;
  /** In the order in which they are shown. */
  data: readonly ListCardProps['item'][];
  onSelectItem: ListCardProps['onPress'];
  /** Called with the places in `data` of the hotels that can be seen. */
  onVisibleChange: (indices: readonly number[]) => void;
  /** Above the first hotel; scrolls with them. */
  header: ReactNode;
  testID: string;
}

const LIST_DRAW_DISTANCE = 400;
/** A low one. As many as fill the window are more than can be seen below the screen's header. */
const ROW_HEIGHT = 280;
const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 100 };

/** The results one below the other. */
export function ListView({ ref, data, onSelectItem, onVisibleChange, header, testID, ...card }: ListViewProps) {
  const gutter = useGutter();
  const { unauthBanner } = useSearchResultsBanners();
  const rows = buildRows(data, unauthBanner);
  const hasBanner = rows.length > data.length;
  // Another order shows at the top first; the rows below the screen's edge follow a moment later.
  const isSettled = useIsSettled(data);
  const firstRows = Math.round(useWindowDimensions().height / ROW_HEIGHT);
  const renderRow = ({ item: row, index }: { item: ResultsListRow; index: number }) =>
    row.kind === 'banner' ? (
      <View style={styles.banner}>
        <ZRCorviaBannerUnauth content={row.content} />
      </View>
    ) : (
      <ListCard
        {...card}
        isWaiting={!isSettled && index >= firstRows}
        item={row.data}
        onPress={onSelectItem}
        testID={SearchResultsIds.searchResultsContainer}
      />
    );
  return (
    <FlashList
      CellRendererComponent={ListCell}
      contentContainerStyle={[styles.content, { paddingHorizontal: spacing.md + gutter }]}
      data={rows}
      drawDistance={LIST_DRAW_DISTANCE}
      getItemType={({ kind }) => kind}
      keyExtractor={({ key }) => key}
      ListHeaderComponent={<>{header}</>}
      // Another order begins at the top again, it doesn't follow the hotel that was there.
      maintainVisibleContentPosition={{ disabled: true }}
      onViewableItemsChanged={({ viewableItems }) => onVisibleChange(getVisibleIndices(viewableItems, hasBanner))}
      ref={ref}
      renderItem={renderRow}
      scrollEventThrottle={16}
      testID={testID}
      viewabilityConfig={viewability}
    />
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  content: { paddingBottom: 50, paddingTop: spacing.base },
  banner: { marginHorizontal: -spacing.md, paddingVertical: spacing.sm },
});
