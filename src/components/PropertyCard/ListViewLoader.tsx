/*
 * Shows a scrollable column of placeholder cards under a placeholder heading, with the same side
 * padding for all.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

import { LIST_ITEM_HEIGHT, PropertyCardLoader } from './PropertyCardLoader';
import { SearchResultsIds } from './SearchResultsIds';
import { useGutter } from './useGutter';

/**
 * Their number sets how many placeholders appear, and the fixed values serve as keys. The cards
 * share one testID, so a query for it matches several elements.
 */
const CARDS = [0, 1, 2, 3, 4];

/** Stands in for a list of hotels. */
export function ListViewLoader() {
  // Added to the regular side padding, so a gutter of 0 leaves spacing.md.
  const gutter = useGutter();
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingHorizontal: spacing.md + gutter }]}
      style={styles.list}
    >
      <View style={styles.header}>
        <ZANDSkeleton height={16} width={152} />
      </View>
      {CARDS.map((card) => (
        <PropertyCardLoader key={card} testID={SearchResultsIds.searchResultsContainer} />
      ))}
    </ScrollView>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: spacing.base, paddingBottom: LIST_ITEM_HEIGHT / 2, paddingTop: spacing.md },
  header: { alignItems: 'center', paddingTop: spacing.md },
});
