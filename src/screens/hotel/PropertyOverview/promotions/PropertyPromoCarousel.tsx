/*
 * Shows the promotional picture inside the hotel page, or an empty view in its place. The items
 * and press handlers come from usePropertyPromoCarousel, and useQuietArrival decides whether a
 * picture that comes late may still appear.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { photoTexts } from '@/components/carousel/photoTexts';
import { formColumn } from '@/components/FormScreen/formColumn';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { usePropertyPromoCarousel } from './usePropertyPromoCarousel';
import { useQuietArrival } from './useQuietArrival';

const HEIGHT = 200;

/** A picture that leads to an offer of the company. */
export function PropertyPromoCarousel() {
  const { t } = useLocale();
  // Follows the window when it turns or is resized. The carousel takes the smaller of this and the
  // form column's width, less a margin on both sides.
  const { width } = useWindowDimensions();
  const { items, handleItemPress, handleImageTapAnalytics } = usePropertyPromoCarousel();
  // The empty view has to be rendered with this ref, because its position is what gets measured
  // once an item arrives. If it is then above the window's lower edge, the empty view stays.
  const { place, isShown } = useQuietArrival(items.length > 0);
  if (!isShown) return <View ref={place} style={styles.place} />;
  return (
    <HeroCarousel
      {...photoTexts}
      height={HEIGHT}
      interpolationParams={{ carouselTitle: t('homeScreen.heroCarousel.carouselTitle') }}
      items={items}
      onImageTapAnalytics={handleImageTapAnalytics}
      onItemPress={handleItemPress}
      showPagination={false}
      testID={PropertyOverviewIds.promoCarousel}
      trackHeroDirection
      usePeek
      width={Math.min(width, formColumn.maxWidth) - 2 * theme.spacing.md}
    />
  );
}

// Takes back the page's gap, so that nothing is seen of it.
const styles = StyleSheet.create({ place: { marginTop: -theme.spacing.base } });
