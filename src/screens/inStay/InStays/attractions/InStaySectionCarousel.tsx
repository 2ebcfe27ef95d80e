/*
 * Lays out a titled section with the credit for the place data and a horizontal row of cards,
 * ended by an optional card that leads on. It holds no state: items come in through props, and
 * presses go back out through the two callbacks. The given testID is also the prefix for the ids
 * of the parts inside.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { swipedRow } from '@/platform/swipe/swipeStyles';

import poweredByFoursquare from '../../../../../assets/images/powered-by-foursquare.png';
import type { PlaceCarouselItem } from '../../shared/places/placeItems';
import { ContentCard } from './ContentCard';
import { KeepExploringCard } from './KeepExploringCard';

interface InStaySectionCarouselProps {
  /**
   * The order is kept as given and decides both the position reported on a press and the card's
   * testID. The first item has position 1 but the id suffix '-card-0'.
   */
  items: readonly PlaceCarouselItem[];
  /** Positions count from 1. */
  onItemPress?: (item: PlaceCarouselItem, position: number) => void;
  /**
   * Without this callback the last card is left out, whereas without onItemPress the place cards
   * still appear and a press does nothing.
   */
  onKeepExploringPress?: () => void;
  testID: string;
}

/** Places near the hotel in a row, and the way to all others. */
export function InStaySectionCarousel({
  items,
  onItemPress,
  onKeepExploringPress,
  testID,
}: InStaySectionCarouselProps) {
  const { t } = useLocale();
  const gutter = useGutter();
  // This return has to stay below the hooks. The list is often empty at first and filled later,
  // and React requires the same hooks in both renders. Title and credit disappear along with the
  // cards.
  if (items.length === 0) return null;
  return (
    <View style={styles.section} testID={testID}>
      <View style={styles.header}>
        <ZANDText accessibilityRole="header" style={styles.title}>
          {t('stays.inStays.areaAttractions.title')}
        </ZANDText>
        <ZANDImage
          accessibilityLabel={t('stays.inStays.areaAttractions.poweredBy')}
          contentFit="contain"
          source={poweredByFoursquare}
          style={styles.credit}
          testID={`${testID}-powered-by`}
          tintColor={INK}
        />
      </View>
      <ScrollView
        contentContainerStyle={[styles.row, { paddingHorizontal: gutter + spacing.md }]}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={swipedRow}
        testID={`${testID}-scroll`}
      >
        {items.map((item, index) => (
          <ContentCard
            description={item.description}
            imageUrl={item.imageUrl}
            key={item.id}
            onPress={() => onItemPress?.(item, index + 1)}
            testID={`${testID}-card-${index}`}
            title={item.title}
          />
        ))}
        {onKeepExploringPress && (
          <KeepExploringCard onPress={onKeepExploringPress} testID={`${testID}-keep-exploring`} />
        )}
      </ScrollView>
    </View>
  );
}

const { color, spacing, typography } = theme;
const INK = color.foreground.default.primaryInverted;

/**
 * The row sets no alignItems, so its cards stretch to the height of the tallest one. Its side
 * padding is added in the component, because the gutter is known only at render; it belongs to the
 * scrolled content, which lets cards move through that space.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.md, marginVertical: spacing['2xl'] },
  header: { alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing['4xl'] },
  title: { color: INK, fontSize: typography.fontSizes.xxl, lineHeight: 26, textAlign: 'center' },
  credit: { height: 8, marginTop: 2, width: 95 },
  row: { gap: spacing.base },
});
