import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { photoTexts } from '@/components/carousel/photoTexts';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { HeroCarouselContentItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { CAROUSEL_PEEK_GAP, CAROUSEL_PEEK_OFFSET, DiscoverPlacesIds } from './discoverPlaces';
import { DiscoverPlacesCard } from './DiscoverPlacesCard';

interface DiscoverPlacesCarouselProps {
  items: readonly HeroCarouselContentItem[];
  /** Null shows none. */
  title?: string | null;
  /** Before the card's own link opens. */
  onCardPress?: (item: HeroCarouselContentItem) => void;
  onSlideChange?: (direction: 'left' | 'right') => void;
  /** On a tablet the first card stands where the page's column begins. */
  isInColumn?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
}

const CARD_HEIGHT = 156;

/** A band of cards that lead somewhere, of which the next one always shows at the edge. */
export function DiscoverPlacesCarousel({
  items,
  title,
  onCardPress,
  onSlideChange,
  isInColumn = false,
  containerStyle,
  titleStyle,
  testID = DiscoverPlacesIds.carousel,
}: DiscoverPlacesCarouselProps) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const window = useWindowDimensions();
  const columnGutter = useGutter();
  const gutter = isInColumn ? columnGutter : 0;
  const lastIndex = useRef(0);
  const ownTitle = t('discoverPlaces.title');
  const heading = title === undefined ? ownTitle : title;

  const press = (_index: number, item: HeroCarouselContentItem) => {
    onCardPress?.(item);
    if (item.linkUrl) void openLink(item.linkUrl);
  };
  const reportDirection = (index: number) => {
    if (index !== lastIndex.current) onSlideChange?.(index > lastIndex.current ? 'right' : 'left');
    lastIndex.current = index;
  };
  return (
    <View style={[styles.band, { paddingLeft: gutter }, containerStyle]} testID={testID}>
      {heading ? (
        <ZANDText accessibilityRole="header" style={[styles.title, titleStyle]}>
          {heading}
        </ZANDText>
      ) : null}
      <HeroCarousel
        {...photoTexts}
        height={CARD_HEIGHT}
        interpolationParams={{ carouselTitle: heading || ownTitle }}
        items={items}
        onIndexChange={reportDirection}
        onItemPress={press}
        peekGap={CAROUSEL_PEEK_GAP}
        peekOffset={CAROUSEL_PEEK_OFFSET}
        renderComponent={DiscoverPlacesCard}
        showPagination={false}
        testID={DiscoverPlacesIds.heroCarousel}
        usePeek
        width={window.width - gutter}
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  band: { backgroundColor: color.background.brand.primary, gap: spacing.base, paddingVertical: spacing.xl },
  title: {
    ...typography.text.display,
    color: color.foreground.default.primaryInverted,
    paddingHorizontal: spacing.base,
  },
});
