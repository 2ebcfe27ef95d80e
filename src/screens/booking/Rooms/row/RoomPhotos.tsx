import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/ImageCarousel/Carousel';
import { theme } from '@/components/theme/theme';
import type { CarouselImage } from '@/content/images/types';

import { RoomBadges } from '../../shared/RoomBadges';

interface RoomPhotosProps {
  images: readonly CarouselImage[];
  isLoading: boolean;
  isAccessible: boolean;
  /** Empty when there are enough rooms. */
  roomsLeft: string;
}

const PHOTOS_HEIGHT = 200;
/** So far the room's texts lie over its photos. */
export const OVERLAP = 20;

/** A room's photos, and what must not be missed. Screen readers hear both with the room's name. */
export function RoomPhotos({ images, isLoading, isAccessible, roomsLeft }: RoomPhotosProps) {
  return (
    <View style={styles.photos}>
      <Carousel
        bottomSpacing={spacing['2xl']}
        centerPagination={false}
        dotsAdjacentToCounter
        enablePropertyCardImageLoadingState
        height={PHOTOS_HEIGHT}
        horizontalSpacing={spacing.md}
        images={images}
        isLoadingImages={isLoading}
        prefetchImages={false}
        showCounter
      />
      <RoomBadges isAccessible={isAccessible} overlap={OVERLAP} roomsLeft={roomsLeft} />
    </View>
  );
}

const { cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  photos: { borderTopLeftRadius: cornerRadius.md, borderTopRightRadius: cornerRadius.md, overflow: 'hidden' },
});
