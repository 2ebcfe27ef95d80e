/*
 * Puts a heart button over an image carousel and keeps their touches apart. The heart reports its
 * layout into a shared value, and the carousel receives that same value as the area to exclude
 * from its image taps.
 */
import { useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import type { Rectangle } from '@/components/carousel/useCarouselTap';
import { Carousel, CAROUSEL_HEIGHT } from '@/components/ImageCarousel/Carousel';
import type { CarouselImage } from '@/content/images/types';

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

/**
 * Upper limit for 30% of the window's width: 700 wide gives 210, while 1000 would give 300 and is
 * cut to 240. CAROUSEL_HEIGHT is applied last and is the lower limit.
 */
const HIGHEST = 240;

/** The photos and the heart. A touch on the heart is none on the photo below it. */
export function CardPhotos(props: CardPhotosProps) {
  // Null until the heart has been laid out. A shared value can be set without rendering the card
  // again. The rectangle is relative to the View around both, where the carousel comes first.
  const heartArea = useSharedValue<Rectangle | null>(null);
  const window = useWindowDimensions();
  // On tablets a strip as low as on phones would show little more than walls.
  const height = Math.max(CAROUSEL_HEIGHT, Math.min(HIGHEST, window.width * 0.3));
  return (
    <View>
      <Carousel
        brandIconUrl={props.brandIconUrl}
        enablePropertyCardImageLoadingState
        imageTapExclusionRect={heartArea}
        height={height}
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
