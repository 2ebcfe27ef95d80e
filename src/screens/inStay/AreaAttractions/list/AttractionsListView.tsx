import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { ListCell } from '@/platform/listCell/ListCell';

import type { PlaceCarouselItem } from '../../shared/places/placeItems';
import { AttractionsPropertyCard } from '../AttractionsPropertyCard';
import { TOGGLE_BUTTON_BOTTOM_OFFSET, TOGGLE_BUTTON_HEIGHT } from '../MapListToggleButton';
import { PoweredBy } from '../PoweredBy';

interface AttractionsListViewProps {
  places: readonly PlaceCarouselItem[];
  isLoading: boolean;
  error: Error | null;
  retry: () => void;
  /** Numbers count from 1. */
  onAttractionPress: (place: PlaceCarouselItem, number: number) => void;
  testID: string;
}

/** All places around the hotel, numbered in their order, or why there are none. */
export function AttractionsListView({ places, isLoading, error, testID, ...props }: AttractionsListViewProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const gutter = useGutter();
  if (isLoading) return <FullscreenLoadingSpinner />;
  if (error) return <LoadTrouble onRetry={props.retry} title={t('stays.inStays.areaAttractions.loadFailed')} />;
  if (places.length === 0) {
    return (
      <View style={styles.empty} testID={`${testID}-empty`}>
        <ZANDText style={styles.emptyText}>{t('stays.inStays.areaAttractions.noAttractions')}</ZANDText>
      </View>
    );
  }
  return (
    <FlashList
      CellRendererComponent={ListCell}
      contentContainerStyle={{
        // The last card can be moved clear of the button that floats above the list.
        paddingBottom: bottom + TOGGLE_BUTTON_BOTTOM_OFFSET + TOGGLE_BUTTON_HEIGHT + GAP,
        paddingHorizontal: GAP + gutter,
      }}
      data={places}
      ItemSeparatorComponent={Gap}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={ListHeader}
      renderItem={({ item, index }) => (
        <AttractionsPropertyCard
          index={index + 1}
          onPress={() => props.onAttractionPress(item, index + 1)}
          place={item}
          testID={`${testID}-card-${index}`}
        />
      )}
      testID={testID}
    />
  );
}

const { color, spacing, typography } = theme;
const GAP = spacing.md;

const Gap = () => <View style={styles.gap} />;

const ListHeader = () => (
  <View style={styles.header}>
    <PoweredBy />
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: spacing.xl },
  emptyText: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.lg, textAlign: 'center' },
  gap: { height: GAP },
  header: { paddingVertical: GAP },
});
