import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import type { CarouselImage } from '@/booking/images/types';
import type { Rectangle } from '@/components/carousel/useCarouselTap';
import { Carousel } from '@/components/ImageCarousel/Carousel';

import { HeartButton } from './HeartButton';

interface CardPhotosProps {
  photos: readonly CarouselImage[];
  isLoading: boolean;
  brandIconUrl: string | null;
  isFavorite: boolean;
  isHeartDisabled: boolean;
  onHeartPress: () => void;
  onPress: () => void;
  onPressAnalytics: () => void;
  onIndexChange?: (previousIndex: number, index: number) => void;
}

/** The photos and the heart. A touch on the heart is none on the photo below it. */
export function CardPhotos(props: CardPhotosProps) {
  const heartArea = useSharedValue<Rectangle | null>(null);
  return (
    <View style={styles.photos}>
      <Carousel
        brandIconUrl={props.brandIconUrl}
        enablePropertyCardImageLoadingState
        imageTapExclusionRect={heartArea}
        images={props.photos}
        isLoadingImages={props.isLoading}
        onImagePressAnalytics={props.onPressAnalytics}
        onIndexChange={props.onIndexChange}
        onPress={props.onPress}
        prefetchImages={false}
      />
      <HeartButton
        isDisabled={props.isHeartDisabled}
        isFavorite={props.isFavorite}
        onLayout={({ nativeEvent }) => heartArea.set(nativeEvent.layout)}
        onPress={props.onHeartPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ photos: {} });
