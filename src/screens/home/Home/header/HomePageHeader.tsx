import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';

import { getHomeCardLeft, getHomeHeroHeight, HOME_HERO_GROUND } from '../../shared/hero/heroGeometry';
import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSearchBox, SEARCH_BOX_END } from './HomeSearchBox';
import { useHomePageHeader } from './useHomePageHeader';

const TEXTS = 'components.heroCarousel.carousel';

/** Pictures that make one want to travel, and the way to the search. */
export function HomePageHeader() {
  const { t } = useLocale();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const header = useHomePageHeader();
  return (
    <View style={[styles.header, { marginHorizontal: -getHomeCardLeft(width) }]} testID={HomeScreenIds.pageHeader}>
      <HeroCarousel
        accessibilityHintKey={`${TEXTS}.image.accessibilityHint`}
        accessibilityLabelKey={`${TEXTS}.image.altText`}
        bottomSpacing={theme.spacing['5xl']}
        containerAccessibilityHintKey={`${TEXTS}.container.accessibilityHint`}
        containerAccessibilityLabelKey={`${TEXTS}.container.accessibilityLabel`}
        height={getHomeHeroHeight(height)}
        interpolationParams={{ carouselTitle: t('homeScreen.heroCarousel.carouselTitle') }}
        isScreenFocused={useSafeIsFocused()}
        items={header.items}
        noImagesAvailableKey={`${TEXTS}.noImagesAvailable`}
        offer={header.offer}
        offerContainerStyle={{ top: top + SEARCH_BOX_END }}
        offerEntering={header.offerEntering}
        onFirstImageLoad={header.handleFirstImage}
        onItemPress={header.reportSlidePress}
        onOfferPress={header.reportOfferPress}
        paginationEntering={header.paginationEntering}
        showCaption
        showCounter={false}
        showPagination={header.isHandedOver}
        slideFallback="splash"
        trackHeroDirection
        videoAccessibilityLabelKey={`${TEXTS}.video.altText`}
      />
      {header.isHandedOver && <HomeSearchBox />}
    </View>
  );
}

const styles = StyleSheet.create({ header: { backgroundColor: HOME_HERO_GROUND } });
