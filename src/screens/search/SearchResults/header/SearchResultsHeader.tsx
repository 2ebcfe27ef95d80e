/*
 * Draws the top bar of the search results: the search in words with a share button, and below it
 * the price toggle with the filter button. Texts, the points setting and the share, back and
 * toggle handlers come from useSearchResultsHeader. What concerns the list, such as the filter
 * press and whether a hotel takes points, is handed in by the parent. The component keeps no state
 * of its own.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PriceToggle } from '@/components/PriceToggle/PriceToggle';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';

import { FilterButton } from './FilterButton';
import { SearchBox } from './SearchBox';
import { ShareButton } from './ShareButton';
import { useSearchResultsHeader } from './useSearchResultsHeader';

interface SearchResultsHeaderProps {
  searchBoxRef?: Ref<View>;
  handleFilterPress: () => void;
  /** Some hotel takes points. */
  hasAnyZRParticipant: boolean;
  isFilterDisabled?: boolean;
}

export function SearchResultsHeader(props: SearchResultsHeaderProps) {
  const { searchBoxRef, handleFilterPress, hasAnyZRParticipant, isFilterDisabled = false } = props;
  const { top } = useSafeAreaInsets();
  // Share failures are caught inside handleSharePress, so the button below can drop its promise
  // with void.
  const header = useSearchResultsHeader();
  return (
    <View style={[styles.header, { paddingTop: top + spacing.md }]} testID={SearchResultsIds.searchResultsHeader}>
      <View style={styles.row}>
        <SearchBox
          accessibilityLabel={header.backButtonAccessibilityLabel}
          description={header.description}
          details={`${header.dates} | ${header.party}`}
          onPress={header.handleBackPress}
          ref={searchBoxRef}
        />
        <ShareButton onPress={() => void header.handleSharePress()} />
      </View>
      <View style={styles.row}>
        <PriceToggle
          bookWithPoints={header.bookWithPoints}
          onSelectBookWithPoints={header.handleSelectBookWithPoints}
          showPointsTab={hasAnyZRParticipant}
        />
        <FilterButton isDisabled={isFilterDisabled} onPress={handleFilterPress} />
      </View>
    </View>
  );
}

/**
 * These constants stand below the component that uses them. That works because it reads them only
 * while rendering, when the module has already run to its end.
 */
const { color, spacing } = theme;

const styles = StyleSheet.create({
  header: {
    backgroundColor: color.background.default.lightest,
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    gap: spacing.sm,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.base,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, justifyContent: 'space-between' },
});
