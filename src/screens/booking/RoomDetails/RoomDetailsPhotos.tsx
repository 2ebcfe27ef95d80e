import { View } from 'react-native';

import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { photoTexts } from '@/components/carousel/photoTexts';
import { ImageGalleryBottomSheet } from '@/components/ImageGallery/ImageGalleryBottomSheet';
import { useImageGallery } from '@/components/ImageGallery/useImageGallery';
import { PropertyCardIds } from '@/components/PropertyCard/PropertyCardIds';
import { theme } from '@/components/theme/theme';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';

import { RoomBadges } from '../shared/RoomBadges';

interface RoomDetailsPhotosProps {
  images: CarouselImage[];
  roomName: string;
  isAccessible: boolean;
  /** Empty when there are enough. */
  roomsLeft: string;
}

const PHOTOS_HEIGHT = 305;

/** The room's photos, and what must not be missed. Screen readers hear both with the room's name. */
export function RoomDetailsPhotos({ images, roomName, isAccessible, roomsLeft }: RoomDetailsPhotosProps) {
  const { t } = useLocale();
  const { openGallery, galleryProps } = useImageGallery(images);
  return (
    <View>
      <HeroCarousel
        {...photoTexts}
        bottomSpacing={spacing.md}
        dotsAdjacentToCounter
        height={PHOTOS_HEIGHT}
        heroImageClickType={`${roomName} Photos`}
        interpolationParams={{ carouselTitle: t('book.searchResults.carouselTitle') }}
        items={images}
        onCounterPress={openGallery}
        onPress={openGallery}
        testID={PropertyCardIds.propertyCardCarousel}
        trackHeroDirection
      />
      <RoomBadges isAccessible={isAccessible} roomsLeft={roomsLeft} />
      <ImageGalleryBottomSheet {...galleryProps} />
    </View>
  );
}

const { spacing } = theme;
