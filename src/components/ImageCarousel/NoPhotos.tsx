import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CameraPanel } from '@/components/carousel/CameraPanel';
import { PropertyCardIds } from '@/components/PropertyCard/PropertyCardIds';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

interface NoPhotosProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function NoPhotos({ onPress, style }: NoPhotosProps) {
  const { t } = useLocale();
  return (
    <Pressable
      accessibilityHint={t('book.searchResults.viewPropertyDetails')}
      accessibilityLabel={t('components.heroCarousel.carousel.noImagesAvailable')}
      accessibilityRole="button"
      disabled={!onPress}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
      testID={SearchResultsIds.propertyCardCarouselEmpty}
    >
      <CameraPanel
        iconTestID={PropertyCardIds.propertyCardCarouselNoImagesAvailableIcon}
        style={style || { borderRadius: theme.cornerRadius.md }}
        testID={SearchResultsIds.propertyCardCarouselFallbackOverlay}
        textTestID={PropertyCardIds.propertyCardCarouselNoImagesAvailableText}
        words={t('common.imageNotAvailable')}
      />
    </Pressable>
  );
}
