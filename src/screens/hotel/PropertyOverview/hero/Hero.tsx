import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DEFAULT_PROPERTY_CAROUSEL_HEIGHT } from '@/components/carousel/HeroCarousel';
import { FirstPhoto } from '@/components/ImageCarousel/FirstPhoto';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { ImageNotAvailablePlaceholder } from '@/components/ZANDImage/ImageNotAvailablePlaceholder';
import type { CarouselImage } from '@/content/images/types';

import { HeroMedia } from './HeroMedia';

/** On low screens the hotel's name has its place below the photos too. */
const LARGEST_SHARE = 0.58;

interface HeroProps {
  photos: readonly CarouselImage[];
  isLoading: boolean;
  /** The page has shown its first frame: what takes longer to draw may follow. */
  isComplete: boolean;
  isScreenFocused: boolean;
}

/** The hotel's photos, as large as a phone is wide. The first one is there before it can be swiped away. */
export function Hero({ photos, isLoading, isComplete, isScreenFocused }: HeroProps) {
  const window = useWindowDimensions();
  const height = Math.min(DEFAULT_PROPERTY_CAROUSEL_HEIGHT, Math.round(window.height * LARGEST_SHARE));
  const [isCarouselDrawn, setIsCarouselDrawn] = useState(false);
  const [first] = photos;
  if (!first) {
    return isLoading ? (
      <View style={[styles.box, { height }]} testID={`${PropertyOverviewIds.image}-placeholder`} />
    ) : (
      <ImageNotAvailablePlaceholder style={{ height }} testID={PropertyOverviewIds.image} />
    );
  }
  return (
    <View style={[styles.box, { height }]} testID={`${PropertyOverviewIds.image}-photos`}>
      {!isCarouselDrawn && <FirstPhoto image={first} onLoad={doNothing} onPress={doNothing} />}
      {isComplete && (
        <HeroMedia
          height={height}
          isScreenFocused={isScreenFocused}
          onFirstImageLoad={() => setIsCarouselDrawn(true)}
          photos={photos}
        />
      )}
    </View>
  );
}

const doNothing = () => undefined;

const styles = StyleSheet.create({ box: { backgroundColor: '#446195', width: '100%' } });
